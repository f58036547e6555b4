import { randomInt } from "node:crypto";

export type CodePurpose = "email" | "two-factor";

const lifetime = 15 * 60 * 1000;
const allowedTries = 5;

/** The six digits mailed to someone whose password was right. A newer code replaces the last one. */
export class SecurityCodes {
  private readonly codes = new Map<string, { code: string; endsAt: number; tries: number }>();

  constructor(private readonly now: () => Date) {}

  issue(purpose: CodePurpose, userId: string): string {
    const code = String(randomInt(1_000_000)).padStart(6, "0");
    const endsAt = this.now().getTime() + lifetime;
    this.codes.set(`${purpose} ${userId}`, { code, endsAt, tries: 0 });
    return code;
  }

  isAwaited(purpose: CodePurpose, userId: string): boolean {
    const awaited = this.codes.get(`${purpose} ${userId}`);
    return awaited !== undefined && awaited.endsAt > this.now().getTime();
  }

  /** Whether this is the awaited code, which is then used up. */
  accept(purpose: CodePurpose, userId: string, code: string): boolean {
    const key = `${purpose} ${userId}`;
    const awaited = this.codes.get(key);
    if (!awaited || !this.isAwaited(purpose, userId) || awaited.tries >= allowedTries) return false;
    awaited.tries += 1;
    return awaited.code === code && this.codes.delete(key);
  }
}
