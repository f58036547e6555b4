import { randomBytes } from "node:crypto";

const lifetime = 12 * 60 * 60 * 1000;

/** Who is signed in. The cookie holds only a random id; all else stays here. */
export class Sessions {
  private readonly open = new Map<string, { userId: string; endsAt: number }>();

  constructor(private readonly now: () => Date) {}

  start(userId: string): string {
    const id = randomBytes(32).toString("base64url");
    this.open.set(id, { userId, endsAt: this.now().getTime() + lifetime });
    return id;
  }

  userOf(id: string | undefined): string | undefined {
    const session = id === undefined ? undefined : this.open.get(id);
    return session && session.endsAt > this.now().getTime() ? session.userId : undefined;
  }

  /** With an id, that session goes on. */
  endAllOf(userId: string, except?: string): void {
    for (const [id, session] of this.open)
      if (session.userId === userId && id !== except) this.open.delete(id);
  }

  end(id: string | undefined): void {
    if (id !== undefined) this.open.delete(id);
  }
}
