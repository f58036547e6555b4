import { reaches } from "../access/reach";
import type { Context } from "../context";

/** A file that the viewer's company may use: its own or the platform's. */
export const isOurFile = (context: Context, fileId: string | undefined) => {
  const file = context.db.files.get(fileId);
  return file !== undefined && (file.companyId === null || reaches(context, file.companyId));
};
