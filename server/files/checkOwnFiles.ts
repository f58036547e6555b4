/*
 * Refuses ids of files and pictures that the viewer's company may not use. An unknown id and
 * another company's file give the same error, so the answer doesn't tell which it was.
 */
import { reaches } from "../access/reach";
import type { Context } from "../context";
import { ApiError } from "../errors";

const isOurFile = (context: Context, fileId: string | undefined) => {
  const file = context.db.files.get(fileId);
  return file !== undefined && (file.companyId === null || reaches(context, file.companyId));
};

/** Attachments are files of one's own company or of the platform. */
export const checkOwnFiles = (context: Context, ids: readonly string[]): void => {
  if (!ids.every((id) => isOurFile(context, id))) throw new ApiError("file/not-found");
};

/**
 * No id means no picture, which passes.
 */
export const checkOwnPicture = (context: Context, id: string | null | undefined): void => {
  if (id && !isOurFile(context, context.db.pictures.get(id)?.fileId))
    throw new ApiError("picture/not-found");
};
