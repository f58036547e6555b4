import { formatDate } from "../../../core/dates/dates";
import type { GatheringSessionFormValues } from "./gatheringSessionFormValues";

/** What sessions without a name are stored as, in each language: only one's texts are at hand. */
const defaultNames = (start: Date) => [
  formatDate(start, "[Session du] DD/MM/YY [à] HH:mm"),
  formatDate(start, "[Session of] MM/DD/YY h:mm A"),
];

/** The name that somebody gave a session; none where it only tells the start, which it follows. */
export const chosenSessionName = ({
  name = "",
  sessionStart,
}: Pick<Partial<GatheringSessionFormValues>, "name" | "sessionStart"> = {}): string =>
  sessionStart && defaultNames(sessionStart).includes(name) ? "" : name;
