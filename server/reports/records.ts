import type { Entity } from "../collection";

/** An export that is being written; it goes once its mail has left. */
export interface RunningExportRecord extends Entity {
  __typename: "RunningExport";
}
