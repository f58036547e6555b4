/*
 * Uploads a company logo in two steps: the picture is registered first, then the file is stored
 * with what the registration gave back. The last success is remembered for the next call.
 */
import { useRef } from "react";
import { storeFile } from "../../../core/files/storeFile";
import { extractImageInformations } from "../../../ui/uploads/extractImageInformations";
import { usePictureCompanyCreateMutation } from "./CompanyLookCustomisation.generated";

/** Stores a logo and gives its picture's id. A file that is stored already is not sent again. */
export const useLogoUpload = () => {
  const [register] = usePictureCompanyCreateMutation();
  const stored = useRef<{ file: File; id: string }>(undefined);

  return async (file: File): Promise<string> => {
    // Compares the File object itself, not its name or content. Saving again after a later step
    // failed reuses the id; another File object is uploaded anew.
    if (stored.current?.file === file) return stored.current.id;
    const { name: fileName, size, type: mimetype } = file;
    const { data } = await register({
      variables: {
        input: {
          fileName,
          size,
          mimetype,
          type: "COMPANY_LOGO",
          ...(await extractImageInformations(file)),
        },
      },
    });
    if (!data?.pictureCreate) throw new Error("The logo was not registered");
    await storeFile(data.pictureCreate, file);
    const { id } = data.pictureCreate.picture;
    // Remembered only once the file is stored, so a failure in either step makes the next call
    // start over.
    stored.current = { file, id };
    return id;
  };
};
