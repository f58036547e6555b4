import { GraphQLError, GraphQLScalarType, Kind, type GraphQLSchema, type ValueNode } from "graphql";

const refuse = (type: string, value: unknown) =>
  new GraphQLError(`${type} cannot be ${typeof value === "string" ? `"${value}"` : typeof value}`);

/** A moment, always in the one form whose texts compare as the moments do. */
const moment = (value: unknown): string => {
  const isMoment =
    value instanceof Date || (typeof value === "string" && /^\d{4}-\d\d-\d\d/.test(value));
  const date = isMoment ? new Date(value) : undefined;
  if (!date || Number.isNaN(date.getTime())) throw refuse("DateTime", value);
  return date.toISOString();
};

/** A calendar day. It never passes through a moment, so it is the same day everywhere. */
const day = (value: unknown): string => {
  const text = typeof value === "string" ? value : "";
  const date = new Date(`${text}T00:00:00.000Z`);
  if (
    !/^\d{4}-\d\d-\d\d$/.test(text) ||
    Number.isNaN(date.getTime()) ||
    !date.toISOString().startsWith(text)
  )
    throw refuse("Date", value);
  return text;
};

const within = (type: string, limit: number) => (value: unknown) => {
  if (typeof value !== "number" || !(Math.abs(value) <= limit)) throw refuse(type, value);
  return value;
};

const currency = (value: unknown) => {
  if (typeof value !== "string" || !/^[A-Z]{3}$/.test(value)) throw refuse("Currency", value);
  return value;
};

const scalars: Record<string, (value: unknown) => unknown> = {
  DateTime: moment,
  Date: day,
  Currency: currency,
  Latitude: within("Latitude", 90),
  Longitude: within("Longitude", 180),
};

const literal = (node: ValueNode): unknown => {
  if (node.kind === Kind.INT || node.kind === Kind.FLOAT) return Number(node.value);
  return "value" in node ? node.value : undefined;
};

/** Gives the schema's own scalars their rules. */
export const defineScalars = (schema: GraphQLSchema): void => {
  for (const [name, check] of Object.entries(scalars)) {
    const type = schema.getType(name);
    if (!(type instanceof GraphQLScalarType)) throw new Error(`The schema has no scalar ${name}`);
    type.serialize = check;
    type.parseValue = check;
    type.parseLiteral = (node) => check(literal(node));
  }
};
