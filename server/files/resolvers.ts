/*
 * Turns stored paths into addresses and registers uploads. The two mutations check the viewer and
 * hand the input to context.uploads, then return the address to post to and the fields to send
 * along; the bytes themselves don't pass through here. Addresses are joined from the path and the
 * request's origin when read, so the records hold no host.
 */
import type { Context } from "../context";
import { ApiError, UnauthorizedError, validationError } from "../errors";
import type { Resolvers } from "../resolvers";
import type { FileRecord, PictureRecord } from "./records";
import type { UploadInput } from "./uploads";

interface PictureInput extends UploadInput {
  width: number;
  height: number;
  hash: string;
}

export const fileUrl = (file: FileRecord, origin: string, downloadable = false): string =>
  `${origin}${file.path}${downloadable ? "?download" : ""}`;

/** Address of a picture by its record's id. */
export const pictureUrl = ({ db, origin }: Context, pictureId: string | null): string | null => {
  // A picture or file that isn't found ends in null, not in an address that leads nowhere.
  const file = db.files.get(db.pictures.get(pictureId)?.fileId);
  return file ? fileUrl(file, origin) : null;
};

/** Whoever uploads a file. Visitors see a company's logo: only an administrator gives it one. */
const uploaderOf = ({ viewer, isAdmin }: Context, { type }: UploadInput) => {
  // Signing in is checked first, so a visitor who sends COMPANY_LOGO gets the unauthorized error,
  // not the one about roles.
  if (!viewer) throw new UnauthorizedError();
  if (type === "COMPANY_LOGO" && !isAdmin) throw new ApiError("company/role-admin-required");
  return viewer;
};

export const filesResolvers: Resolvers = {
  File: {
    url: (file: FileRecord, { downloadable }: { downloadable?: boolean | null }, { origin }) =>
      fileUrl(file, origin, downloadable ?? false),
  },

  Picture: {
    // Until its bytes have come, a registered picture carries its file itself.
    file: (picture: PictureRecord & { file?: FileRecord }, _args, { db }) =>
      picture.file ?? db.files.get(picture.fileId),
  },

  Mutation: {
    fileCreate: (_source, { input }: { input: UploadInput }, context) => {
      const { fields, file } = context.uploads.register(input, uploaderOf(context, input));
      return { url: `${context.origin}/api/storage`, fields, file };
    },

    pictureCreate: (_source, { input }: { input: PictureInput }, context) => {
      const { width, height, hash } = input;
      // One measure is named at a time: 0 by 0 reports width, 5 by 0 reports height.
      if (width < 1 || height < 1)
        throw validationError({ [width < 1 ? "width" : "height"]: "min" });
      const { fields, file, picture } = context.uploads.register(
        input,
        uploaderOf(context, input),
        {
          width,
          height,
          hash,
        },
      );
      // The picture isn't in the tables yet, so its file is put on it for Picture.file to find.
      return { url: `${context.origin}/api/storage`, fields, picture: { ...picture, file } };
    },
  },
};
