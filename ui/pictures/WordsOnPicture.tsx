import type { ReactNode } from "react";
import { cn } from "../cn";
import "./wordsOnPicture.css";

interface WordsOnPictureProps {
  /** Inline text, or anything in a `div`. */
  children: ReactNode;
  as?: "span" | "div";
  className?: string;
}

/**
 * White words along the lower edge of a picture; both stand in one positioned box. The shade is as
 * high as the words, so that they can be read on any picture and the rest of it stays bright.
 */
export const WordsOnPicture = ({
  children,
  as: Element = "span",
  className,
}: WordsOnPictureProps) => (
  <Element className={cn("words-on-picture", className)}>{children}</Element>
);
