/*
 * Joins the resolvers of the domains into one map by type, once at load. Names that the schema
 * lacks throw there, before any field is looked up.
 */
import { domains, joined } from "../domains";
import type { Resolver } from "../resolvers";
import { refuseUnknownNames } from "./refuseUnknownNames";

const all = domains.flatMap(({ resolvers }) => resolvers ?? []);
const types = new Set(all.flatMap((part) => Object.keys(part)));
const fieldsOf = new Map([...types].map((type) => [type, joined(all.map((part) => part[type]))]));
refuseUnknownNames("Resolvers", Object.fromEntries(fieldsOf));

export const resolverOf = (type: string, field: string): Resolver | undefined =>
  fieldsOf.get(type)?.[field];
