import type { FileType } from "../../core/graphql/types.generated";
import type { Database } from "../database";

const mostFiles = 5;

/** The rule that the files of a paper or a beneficiary break, if any. */
export const brokenByFiles = (
  db: Database,
  userId: string,
  ids: string[],
  type: FileType,
): string | null => {
  if (ids.length === 0) return "required";
  if (ids.length > mostFiles) return "max";
  const areTheirs = ids.every((id) => {
    const file = db.files.get(id);
    return file?.userId === userId && file.type === type && !file.deletedAt;
  });
  return areTheirs && new Set(ids).size === ids.length ? null : "isFile";
};
