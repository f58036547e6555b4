import { coverPath } from "../../catalog/pictures/addresses";
import type { DrawingName } from "../../catalog/pictures/drawings";
import { hashText } from "../../random";

/** A drawing within an article's text, with its size, as the editor stores it. */
export const picture = (things: DrawingName[], alt: string): string =>
  `<img src="${coverPath(things, hashText(alt))}" alt="${alt}" width="720" height="480">`;
