import { buildSchema } from "graphql";
import source from "../schema.graphql?raw";
import { defineScalars } from "./scalars";

export const schema = buildSchema(source);
defineScalars(schema);
