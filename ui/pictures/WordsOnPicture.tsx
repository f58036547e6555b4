import type { ReactNode } from "react";
import { cn } from "../cn";
import "./wordsOnPicture.css";

interface WordsOnPictureProps {
  /** Inline text. */
  children: ReactNode;
  className?: string;
}

/**
 * White words along the lower edge of a picture; both stand in one positioned box. The shade is as
 * high as the words, so that they can be read on any picture and the rest of it stays bright.
 */
export const WordsOnPicture = ({ children, className }: WordsOnPictureProps) => (
  <span className={cn("words-on-picture", className)}>{children}</span>
);
