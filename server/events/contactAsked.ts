import type { Context } from "../context";
import { placesAt } from "./places";
import { statusOf } from "./status";

/** Whether someone takes part in a coming event whose people must be within reach. */
export const isContactAsked = (context: Pick<Context, "db" | "now">, userId: string): boolean =>
  context.db.gatherings
    .where(({ mandatoriesContactInformations: asked }) => asked !== "NONE")
    .some(
      (gathering) =>
        ["IN_PROGRESS", "UPCOMING"].includes(statusOf(context, gathering)) &&
        placesAt(context, gathering, userId) > 0,
    );
