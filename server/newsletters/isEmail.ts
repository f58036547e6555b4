/*
 * Tells whether zod's default e-mail pattern accepts a text, without throwing.
 */
import * as z from "zod/mini";

const email = z.email();

export const isEmail = (text: string): boolean => email.safeParse(text).success;
