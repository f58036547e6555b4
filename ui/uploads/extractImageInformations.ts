import { decodePicture } from "../pictures/decodePicture";
import { encodeBlurhash } from "../pictures/encodeBlurhash";

/** What the platform wants to know of a picture besides its bytes. */
export const extractImageInformations = async (file: File) => {
  const picture = await decodePicture(file);
  return {
    width: picture.naturalWidth,
    height: picture.naturalHeight,
    hash: await encodeBlurhash(picture),
  };
};
