import type { Context } from "../context";
import { placesAt } from "./places";
import { statusOf } from "./status";

/** Whether an event that a person comes to needs an address at which they can be reached. */
export const mustBeReachable = (context: Context, userId: string): boolean =>
  context.db.gatherings
    .where(({ mandatoriesContactInformations: asked }) => asked !== "NONE")
    .some(
      (gathering) =>
        ["IN_PROGRESS", "UPCOMING"].includes(statusOf(context, gathering)) &&
        placesAt(context, gathering, userId) > 0,
    );
