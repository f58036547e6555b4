interface Capped {
  maxTicketCount: number | null;
  sessionsInfo: { sessionsTotalMaxTicketCount: number | null };
}

/** The most places of an event: its own limit, or that of all its sessions; 0 is none. */
export const eventCapacity = ({ maxTicketCount, sessionsInfo }: Capped): number | undefined =>
  maxTicketCount || sessionsInfo.sessionsTotalMaxTicketCount || undefined;
