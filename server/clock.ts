interface Job {
  at: number;
  run: () => void | Promise<void>;
  timer: ReturnType<typeof setTimeout> | undefined;
}

/** The longest that a timer can wait. */
const longestWait = 2 ** 31 - 1;

const report = (error: unknown) => console.error("Work of the local backend failed:", error);

/**
 * The server's clock, which people trying the application can move, and the outside work that
 * ends on it. With `instant`, work ends as soon as the running request lets go.
 */
export class Clock {
  private offset = 0;
  private readonly jobs = new Set<Job>();

  constructor(private readonly instant: boolean) {}

  now = (): Date => new Date(Date.now() + this.offset);

  /** Moves the clock, or back to the real time with null. Work that is due by then ends now. */
  moveTo(moment: Date | null): void {
    this.offset = moment ? moment.getTime() - Date.now() : 0;
    const due = [...this.jobs].filter((job) => job.at <= this.now().getTime());
    for (const job of due.toSorted((a, b) => a.at - b.at)) this.finish(job);
  }

  /** Does something that an outside service takes a while for. */
  later = (ms: number, run: Job["run"]): void => {
    const job: Job = { at: this.now().getTime() + ms, run, timer: undefined };
    this.jobs.add(job);
    if (this.instant) queueMicrotask(() => this.finish(job));
    else job.timer = setTimeout(() => this.finish(job), ms);
  };

  /** Does something on a date, in tests too: it comes when the clock gets there. */
  at = (moment: Date, run: Job["run"]): void => {
    const job: Job = { at: moment.getTime(), run, timer: undefined };
    this.jobs.add(job);
    this.wait(job);
  };

  /** Forgets all work that has not ended. */
  stop(): void {
    for (const job of this.jobs) clearTimeout(job.timer);
    this.jobs.clear();
  }

  private wait(job: Job): void {
    const ms = Math.max(job.at - this.now().getTime(), 0);
    job.timer = setTimeout(
      () => (ms > longestWait ? this.wait(job) : this.finish(job)),
      Math.min(ms, longestWait),
    );
    job.timer.unref();
  }

  private finish(job: Job): void {
    if (!this.jobs.delete(job)) return;
    clearTimeout(job.timer);
    try {
      Promise.resolve(job.run()).catch(report);
    } catch (error) {
      report(error);
    }
  }
}
