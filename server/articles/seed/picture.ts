import { coverPath } from "../../catalog/pictures/addresses";
import type { DrawingName } from "../../catalog/pictures/drawings";
import { hashText } from "../../random";

/** A drawing within an article's text. */
export const picture = (things: DrawingName[], alt: string): string =>
  `<img src="${coverPath(things, hashText(alt))}" alt="${alt}">`;
