/*
 * Cleans a typed domain first and judges it afterwards, so blanks around it and capitals are no
 * errors.
 */
import * as z from "zod/mini";

/**
 * Labels before a dot have 1 to 63 characters, the last one 2 to 63, and none starts or ends with
 * a hyphen. So "company.c" fails, as its last label is one character long.
 */
const domain = /^(?:[a-z0-9](?:[a-z0-9-]{0,61}[a-z0-9])?\.)+[a-z0-9][a-z0-9-]{0,61}[a-z0-9]$/;

/** The part of an address after the "@". */
export const mailDomainSchema = (texts: { required: string; invalidFormat: string }) =>
  z
    .string()
    .check(
      z.trim(),
      z.toLowerCase(),
      z.minLength(1, { error: texts.required, abort: true }),
      z.regex(domain, texts.invalidFormat),
    );
