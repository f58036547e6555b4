/*
 * Checks request bodies against the sign-in schemas; a body that doesn't fit comes back as
 * undefined, which callers must test for.
 */
import type { Context } from "hono";
import * as z from "zod/mini";
import { readJson } from "../readJson";

/** The request's JSON when it fits; nothing otherwise. */
export const readInput = async <Schema extends z.ZodMiniType>(
  c: Context,
  schema: Schema,
): Promise<z.infer<Schema> | undefined> => schema.safeParse(await readJson(c)).data;

/**
 * Trimming comes before the length checks, so a text of spaces alone is refused as empty.
 */
export const emailInput = z.string().check(z.trim(), z.minLength(1), z.maxLength(320));

export const newPasswordInput = z
  .string()
  .check(z.minLength(8), z.maxLength(1000), z.regex(/[A-Z]/), z.regex(/[a-z]/), z.regex(/\d/));
