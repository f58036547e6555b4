import type { ImportStatus, ImportType } from "../../core/graphql/types.generated";
import type { Entity } from "../collection";
import type { ImportRecap } from "./recap";

/** How the columns of a file feed the fields of people. */
export interface ImportRequest {
  /** Keys of columns by field. */
  columns: Record<string, string>;
  /** By which field people are found, and the column that holds it. */
  uid: { field: string; column: string };
}

export interface ImportRecord extends Entity {
  __typename: "Import";
  companyId: string;
  /** The administrator who has asked for it. */
  userId: string;
  type: ImportType;
  status: ImportStatus;
  createdAt: string;
  /** Null until the file has been read. */
  recap: ImportRecap | null;
  fileId: string | null;
  /** None for a change of e-mail domain, which comes without a file. */
  request: ImportRequest | null;
}
