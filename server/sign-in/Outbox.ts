export interface Mail {
  to: string;
  subject: string;
  text: string;
  /** A six-digit code, shown large. */
  code?: string;
  /** Where the mail's button leads: a path of the application. */
  link?: { path: string; label: string };
}

/** Mails that the real server would send. Here they wait at /dev/outbox, newest first. */
export class Outbox {
  readonly mails: (Mail & { sentAt: string })[] = [];

  constructor(private readonly now: () => Date) {}

  send(mail: Mail): void {
    this.mails.unshift({ ...mail, sentAt: this.now().toISOString() });
  }
}
