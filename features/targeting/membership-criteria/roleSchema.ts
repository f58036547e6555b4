import * as z from "zod/mini";

export const roleSchema = z.optional(z.nullable(z.array(z.enum(["ADMIN", "MEMBER"]))));
