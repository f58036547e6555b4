/*
 * Issues random tokens and remembers the purpose, user and end of each in memory. Reading a token
 * changes nothing, so a caller reads it, does its work and then calls use to spend it.
 */
import { randomBytes } from "node:crypto";

type TokenPurpose = "access" | "invitation" | "passwordReset";

interface Token {
  purpose: TokenPurpose;
  userId: string;
  endsAt: number;
  isUsed: boolean;
}

type Reading = { state: "expired" | "unknown" | "used" } | { state: "valid"; userId: string };

/** The tokens in the links of mails: each does one thing, for one person, once. */
export class OneTimeTokens {
  private readonly tokens = new Map<string, Token>();

  constructor(private readonly now: () => Date) {}

  issue(purpose: TokenPurpose, userId: string, hours: number): string {
    const token = randomBytes(24).toString("base64url");
    const endsAt = this.now().getTime() + hours * 60 * 60 * 1000;
    this.tokens.set(token, { purpose, userId, endsAt, isUsed: false });
    return token;
  }

  read(purpose: TokenPurpose, token: string): Reading {
    const found = this.tokens.get(token);
    // A token issued for another purpose gets the same answer as one that doesn't exist.
    if (found?.purpose !== purpose) return { state: "unknown" };
    // Tested before the end time, so a spent token still reads as used after it has expired.
    if (found.isUsed) return { state: "used" };
    if (found.endsAt <= this.now().getTime()) return { state: "expired" };
    return { state: "valid", userId: found.userId };
  }

  use(token: string): void {
    const found = this.tokens.get(token);
    if (found) found.isUsed = true;
  }
}
