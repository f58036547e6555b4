import type { Resolver } from "../../resolvers";
import type { LocalText } from "../records";

/** Answers a text in the request's language. */
export const localText =
  <Field extends string>(field: Field): Resolver<Record<Field, LocalText>> =>
  (row, _args, { language }) =>
    row[field][language];
