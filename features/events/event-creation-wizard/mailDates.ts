import type { GatheringSessionFormValues } from "../session-form/gatheringSessionFormValues";

type Sessions = readonly Pick<
  GatheringSessionFormValues,
  "registrationEnd" | "registrationStart"
>[];

const timesOf = (sessions: Sessions, name: keyof Sessions[number]) =>
  sessions.map((session) => session[name].getTime());

const twoDays = 48 * 60 * 60 * 1000;

/** When guests are told that they can register; never without a session. */
export const earliestRegistrationStart = (sessions: Sessions): Date | null =>
  sessions.length ? new Date(Math.min(...timesOf(sessions, "registrationStart"))) : null;

/** When guests are reminded, two days before the last registrations close. */
export const registrationEndMailDate = (sessions: Sessions): Date | null =>
  sessions.length ? new Date(Math.max(...timesOf(sessions, "registrationEnd")) - twoDays) : null;
