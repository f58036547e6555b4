import { domains, joined } from "../domains";
import type { Resolver } from "../resolvers";

const all = domains.flatMap(({ resolvers }) => resolvers ?? []);
const types = new Set(all.flatMap((part) => Object.keys(part)));
const fieldsOf = new Map([...types].map((type) => [type, joined(all.map((part) => part[type]))]));

export const resolverOf = (type: string, field: string): Resolver | undefined =>
  fieldsOf.get(type)?.[field];
