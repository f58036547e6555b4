import { Clock } from "./clock";
import { Controls } from "./controls";
import { createDatabase, type Database } from "./database";
import { Uploads } from "./files/uploads";
import { LoginAttempts } from "./people/loginAttempts";
import { seed } from "./seed";
import { Sessions } from "./sessions";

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
  loginAttempts!: LoginAttempts;

  constructor(private readonly options: BackendOptions = {}) {
    this.reset();
  }

  /** Starts again with fresh data, nobody signed in. */
  reset(): void {
    this.clock?.stop();
    this.clock = new Clock(this.options.instant ?? Boolean(process.env.VITEST));
    this.db = createDatabase();
    this.sessions = new Sessions(this.clock.now);
    this.uploads = new Uploads(this.db, this.clock.now);
    this.controls = new Controls();
    this.loginAttempts = new LoginAttempts(this.clock.now);
    seed(this.db, this.clock.now());
  }
}
