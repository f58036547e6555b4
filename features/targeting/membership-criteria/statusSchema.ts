import * as z from "zod/mini";

export const statusSchema = z.optional(
  z.nullable(z.array(z.enum(["ACTIVATED", "ARCHIVED", "BANNED", "CREATED", "INVITED"]))),
);
