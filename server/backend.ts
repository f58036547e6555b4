/*
 * Holds the state of one backend and can replace nearly all of it in one go. The constructor runs
 * reset, which builds a new clock, then the database and the stores that read that clock, lets
 * each domain that has a seed fill the database, and last puts two mails on their way. Whoever
 * keeps a reference to db or sessions across a reset holds the old one.
 */
import { Clock } from "./clock";
import { Controls } from "./controls";
import { createDatabase, type Database } from "./database";
import { domains } from "./domains";
import { Uploads } from "./files/uploads";
import { AnsweredChanges } from "./graphql/AnsweredChanges";
import { LoginAttempts } from "./people/loginAttempts";
import type { UserRecord } from "./people/records";
import { Sessions } from "./sessions";
import { Captcha } from "./sign-in/Captcha";
import { mailAccessLink, mailInvitation } from "./sign-in/mails";
import { OneTimeTokens } from "./sign-in/OneTimeTokens";
import { Outbox } from "./sign-in/Outbox";
import { SecurityCodes } from "./sign-in/SecurityCodes";

export interface BackendOptions {
  /** Outside work ends at once instead of after seconds. */
  instant?: boolean;
}

/** All that one backend remembers. */
export class Backend {
  clock!: Clock;
  db!: Database;
  sessions!: Sessions;
  uploads!: Uploads;
  controls!: Controls;
  answeredChanges!: AnsweredChanges;
  loginAttempts!: LoginAttempts;
  tokens!: OneTimeTokens;
  codes!: SecurityCodes;
  outbox!: Outbox;
  /**
   * Set once from the environment and left alone by reset.
   */
  readonly captcha = new Captcha(process.env.APP_AUTHENTICATION_CAPTCHA_ENABLED === "true");

  constructor(private readonly options: BackendOptions = {}) {
    this.reset();
  }

  /** Starts again with fresh data, nobody signed in. */
  reset(): void {
    // The first call comes from the constructor, when there is no clock to stop yet.
    this.clock?.stop();
    // An explicit instant: false wins over VITEST, because ?? passes over null and undefined only.
    this.clock = new Clock(this.options.instant ?? Boolean(process.env.VITEST));
    this.db = createDatabase();
    this.sessions = new Sessions(this.clock.now);
    this.uploads = new Uploads(this.db, this.clock.now);
    this.controls = new Controls();
    this.answeredChanges = new AnsweredChanges();
    this.loginAttempts = new LoginAttempts(this.clock.now);
    this.tokens = new OneTimeTokens(this.clock.now);
    this.codes = new SecurityCodes(this.clock.now);
    this.outbox = new Outbox(this.clock.now);
    // Seeds run in the order of domains, and that order matters: the articles throw without the
    // admin account.
    for (const { seed } of domains) seed?.(this.db, this.clock.now(), this.uploads);
    // Needs the seeded users; an account that is not found just gets no mail.
    this.fillOutbox();
  }

  userByEmail(email: string): UserRecord | undefined {
    const wanted = email.toLowerCase();
    return this.db.users.find((user) => user.email.toLowerCase() === wanted);
  }

  /** Mails that were on their way when the data begins. */
  private fillOutbox(): void {
    const reader = this.userByEmail("employee@demo.example");
    const guest = this.userByEmail("invited@demo.example");
    if (reader) mailAccessLink(this, reader);
    if (guest) mailInvitation(this, guest);
  }
}
