import * as z from "zod/mini";

type Schema = z.core.$ZodType;

/** The schema under "optional", "nullable", a default or a conversion. */
const unwrap = (schema: Schema | undefined): Schema | undefined => {
  if (
    schema instanceof z.core.$ZodOptional ||
    schema instanceof z.core.$ZodNullable ||
    schema instanceof z.core.$ZodDefault ||
    schema instanceof z.core.$ZodPrefault
  )
    return unwrap(schema._zod.def.innerType);
  return schema instanceof z.core.$ZodPipe ? unwrap(schema._zod.def.in) : schema;
};

const member = (schema: Schema | undefined, key: string): Schema | undefined => {
  const inner = unwrap(schema);
  if (inner instanceof z.core.$ZodObject) return inner._zod.def.shape[key];
  return inner instanceof z.core.$ZodArray ? inner._zod.def.element : undefined;
};

/** The names of a form's own fields. */
export const fieldNames = (schema: Schema): string[] => {
  const inner = unwrap(schema);
  return inner instanceof z.core.$ZodObject ? Object.keys(inner._zod.def.shape) : [];
};

/** How long the text at a (dotted) field path may be, when its schema says so. */
export const maximumLength = (schema: Schema, name: string): number | undefined => {
  const field = unwrap(name.split(".").reduce(member, schema));
  return field?._zod.def.checks?.find((check) => check instanceof z.core.$ZodCheckMaxLength)?._zod
    .def.maximum;
};
