/*
 * Reads the error code from the search parameters; a value outside the list becomes
 * "identity-provider/unknown" and doesn't fail the whole parse.
 */
import * as z from "zod/mini";

const codes = [
  "identity-provider/invalid-state",
  "identity-provider/state-no-match",
  "identity-provider/invalid-code",
  "identity-provider/not-found",
  "identity-provider/invalid-callback",
  "identity-provider/invalid-user-operation",
  "identity-provider/company-mismatch",
  "identity-provider/unknown",
] as const;

export const ssoErrorSearch = z.object({
  code: z.catch(z.enum(codes), "identity-provider/unknown"),
});
