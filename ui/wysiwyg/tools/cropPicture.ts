import type { CropBox } from "./cropBox";

/** Pictures travel inside the text: a phone's photograph in full size would make it unsendable. */
const longestSide = 1600;

export interface CroppedPicture {
  src: string;
  width: number;
  height: number;
}

/** Photographs stay what they are: as PNG they are ten times larger, for every reader too. */
const typeOf = ({ src }: HTMLImageElement) =>
  /^data:image\/jpeg/i.test(src) ? "image/jpeg" : "image/png";

/** The part of a loaded picture within the box, as a data address. */
export const cropPicture = (picture: HTMLImageElement, box: CropBox): CroppedPicture => {
  const { naturalWidth, naturalHeight } = picture;
  const width = (box.right - box.left) * naturalWidth;
  const height = (box.bottom - box.top) * naturalHeight;
  const scale = Math.min(1, longestSide / Math.max(width, height));
  const canvas = Object.assign(document.createElement("canvas"), {
    width: Math.max(1, Math.round(width * scale)),
    height: Math.max(1, Math.round(height * scale)),
  });
  const context = canvas.getContext("2d");
  if (!context) throw new Error("This browser can't draw pictures");
  context.drawImage(
    picture,
    box.left * naturalWidth,
    box.top * naturalHeight,
    width,
    height,
    0,
    0,
    canvas.width,
    canvas.height,
  );
  return {
    src: canvas.toDataURL(typeOf(picture), 0.85),
    width: canvas.width,
    height: canvas.height,
  };
};
