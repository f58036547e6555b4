import { isObjectType } from "graphql";
import { schema } from "./schema";

/**
 * Stops the start: what is written under a misspelt type or field would never be used. Only object
 * types are asked for their fields, so a name of an interface is refused too.
 */
export const refuseUnknownNames = (what: string, fieldsByType: Record<string, object>): void => {
  const unknown = Object.entries(fieldsByType).flatMap(([name, fields]) => {
    const type = schema.getType(name);
    if (!isObjectType(type)) return [name];
    const known = type.getFields();
    return Object.keys(fields)
      .filter((field) => !Object.hasOwn(known, field))
      .map((field) => `${name}.${field}`);
  });
  if (unknown.length > 0)
    throw new Error(`${what} for what the schema doesn't have: ${unknown.join(", ")}`);
};
