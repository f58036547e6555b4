import { hashText } from "../../random";
import { drawCover } from "./cover";
import { isDrawingName, type DrawingName } from "./drawings";
import { drawIcon } from "./icon";
import { drawLogo } from "./logo";

/** Addresses hold all that a picture is drawn from, so that nothing has to be stored. */
export const coverPath = (things: readonly DrawingName[], seed: number) =>
  `/api/pictures/covers/${things.join("-")}-${seed}.svg`;
export const iconPath = (thing: DrawingName) => `/api/pictures/icons/${thing}.svg`;
export const brandLogoPath = (name: string) =>
  `/api/pictures/brands/${encodeURIComponent(name)}.svg`;

/** What the addresses draw, by their kind; undefined for what no address of ours names. */
export const catalogPictures = {
  covers: (id: string) => {
    const parts = id.split("-");
    const seed = Number(parts.pop());
    const isCover = parts.length > 0 && parts.every(isDrawingName) && Number.isInteger(seed);
    return isCover ? drawCover(parts, seed) : undefined;
  },
  icons: (id: string) => (isDrawingName(id) ? drawIcon(id) : undefined),
  brands: (name: string) => (name.length <= 40 ? drawLogo(name, hashText(name)) : undefined),
};
