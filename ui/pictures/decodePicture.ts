import { refusedFile } from "../uploads/uploadError";

/** Reads a picture file; refuses one that the browser can't show. */
export const decodePicture = async (file: File): Promise<HTMLImageElement> => {
  const picture = new Image();
  picture.src = URL.createObjectURL(file);
  try {
    await picture.decode();
    return picture;
  } catch {
    throw refusedFile("type");
  } finally {
    URL.revokeObjectURL(picture.src);
  }
};
