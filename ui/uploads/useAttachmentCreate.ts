/*
 * Creates an attachment record through one of two GraphQL mutations, then stores the file with
 * what that mutation gave back. The caller chooses the mutation once, through isPictureUpload, and
 * the overloads tie that choice to the type of record that comes out. The options of an upload,
 * such as its abort signal, go to the storing step alone.
 */
import { storeFile, type StoreOptions } from "../../core/files/storeFile";
import type { FileType } from "../../core/graphql/types.generated";
import { extractImageInformations } from "./extractImageInformations";
import {
  useAttachmentFileCreateMutation,
  useAttachmentPictureCreateMutation,
  type AttachmentFileCreateMutation,
  type AttachmentPictureCreateMutation,
} from "./useAttachmentCreate.generated";

type UploadedFile = NonNullable<AttachmentFileCreateMutation["attachmentCreate"]>["attachement"];
export type UploadedPicture = NonNullable<
  AttachmentPictureCreateMutation["attachmentCreate"]
>["attachement"];

type Upload<Attachment> = (file: File, options?: StoreOptions) => Promise<Attachment>;

export function useAttachmentCreate(options: {
  type: FileType;
  isPictureUpload: true;
}): Upload<UploadedPicture>;
export function useAttachmentCreate(options: {
  type: FileType;
  isPictureUpload?: false;
}): Upload<UploadedFile>;
/** Uploads one file and gives its record; rejects unless the file is really stored. */
export function useAttachmentCreate({
  type,
  isPictureUpload = false,
}: {
  type: FileType;
  isPictureUpload?: boolean;
}): Upload<UploadedPicture | UploadedFile> {
  const [createFile] = useAttachmentFileCreateMutation();
  const [createPicture] = useAttachmentPictureCreateMutation();

  return async (file, options) => {
    const input = { fileName: file.name, mimetype: file.type, size: file.size, type };
    const { data } = isPictureUpload
      ? await createPicture({
          variables: { input: { ...input, ...(await extractImageInformations(file)) } },
        })
      : await createFile({ variables: { input } });
    // Both data and attachmentCreate may be missing although the mutation resolved; without this
    // check storeFile would have no record to work with.
    if (!data?.attachmentCreate) throw new Error("FileCreate mutation failed");
    // The record exists before its file does, so this is awaited: a failure here rejects the
    // upload instead of handing out a record without a file.
    await storeFile(data.attachmentCreate, file, options);
    return data.attachmentCreate.attachement;
  };
}
