/*
 * Shrinks a loaded picture onto a small canvas and encodes those pixels, with component counts
 * from the same helper that the drawing side uses.
 */
import { encode } from "blurhash";
import { blurhashComponents } from "./blurhashComponents";

const pixelsPerComponent = 8;

/** The short text from which a picture's blurred placeholder is drawn. */
export const encodeBlurhash = async (picture: HTMLImageElement): Promise<string> => {
  const { componentX, componentY } = blurhashComponents(
    picture.naturalWidth,
    picture.naturalHeight,
  );
  // A picture of 400 × 300 has 4 × 3 components and is read at 32 × 24 pixels.
  const width = componentX * pixelsPerComponent;
  const height = componentY * pixelsPerComponent;
  const context = Object.assign(document.createElement("canvas"), { width, height }).getContext(
    "2d",
  );
  if (!context) throw new Error("This browser can't read pictures");
  context.drawImage(picture, 0, 0, width, height);
  const { data } = context.getImageData(0, 0, width, height);
  return encode(data, width, height, componentX, componentY);
};
