export interface MailLink {
  path: string;
  label: string;
}

export interface Mail {
  to: string;
  subject: string;
  text: string;
  /** A six-digit code, shown large. */
  code?: string;
  /** Where the mail's button leads: a path of the application. */
  link?: MailLink;
  /** Contents that the mail presents. */
  contents?: MailLink[];
  /** The name it is sent under, when it isn't the application's. */
  senderName?: string;
  replyTo?: string | null;
}

/** Mails that the real server would send. Here they wait at /dev/outbox, newest first. */
export class Outbox {
  readonly mails: (Mail & { sentAt: string })[] = [];

  constructor(private readonly now: () => Date) {}

  send(mail: Mail): void {
    this.mails.unshift({ ...mail, sentAt: this.now().toISOString() });
  }
}
