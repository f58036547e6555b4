import * as z from "zod/mini";

export const textListSchema = z.optional(z.nullable(z.array(z.string())));
