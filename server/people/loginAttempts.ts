const allowed = 5;
const period = 15 * 60 * 1000;

/** Slows down whoever guesses passwords. */
export class LoginAttempts {
  private readonly failures = new Map<string, number[]>();

  constructor(private readonly now: () => Date) {}

  areTooMany(email: string): boolean {
    return this.recent(email).length >= allowed;
  }

  failed(email: string): void {
    this.failures.set(email, [...this.recent(email), this.now().getTime()]);
  }

  forget(email: string): void {
    this.failures.delete(email);
  }

  private recent(email: string): number[] {
    const since = this.now().getTime() - period;
    return (this.failures.get(email) ?? []).filter((at) => at > since);
  }
}
