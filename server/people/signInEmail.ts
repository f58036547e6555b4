/*
 * Checks an address for signing in and returns it trimmed, with its capitals as typed. Either a
 * malformed or a taken address throws.
 */
import * as z from "zod/mini";
import type { Database } from "../database";
import { ApiError, validationError } from "../errors";

const email = z.email().check(z.maxLength(320));

/** An address to sign in with, as it is kept: well formed, and nobody else's. */
export const readSignInEmail = (
  db: Database,
  text: string,
  { userId, companyId }: { userId?: string; companyId: string | null },
): string => {
  const wanted = text.trim();
  if (!email.safeParse(wanted).success) throw validationError({ email: "isEmail" });
  // Compared without regard to case. The person's own address is no conflict, so a change of
  // capitals alone passes.
  const holder = db.users.find((user) => user.email.toLowerCase() === wanted.toLowerCase());
  if (!holder || holder.id === userId) return wanted;
  throw new ApiError(
    holder.companyId === companyId
      ? "auth/email-already-exists-in-company"
      : "auth/email-already-exists",
    "Somebody signs in with this address",
  );
};
