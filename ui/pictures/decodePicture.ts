/** Reads a picture file; rejects when it isn't one that the browser can show. */
export const decodePicture = async (file: File): Promise<HTMLImageElement> => {
  const picture = new Image();
  picture.src = URL.createObjectURL(file);
  try {
    await picture.decode();
    return picture;
  } finally {
    URL.revokeObjectURL(picture.src);
  }
};
