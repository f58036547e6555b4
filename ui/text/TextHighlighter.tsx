import { Fragment } from "react";
import { markWords } from "./markWords";

interface TextHighlighterProps {
  text: string;
  words: readonly string[];
  /** Applied to the text and the words before they are compared, to leave accents aside for one. */
  normalise?: (text: string) => string;
}

/** A text with every occurrence of the searched words marked. */
export const TextHighlighter = ({ text, words, normalise }: TextHighlighterProps) =>
  markWords(text, words, normalise).map((part, i) =>
    part.isMarked ? (
      <mark key={i} className="rounded-[3px] bg-primary-lightest text-primary-dark">
        {part.text}
      </mark>
    ) : (
      <Fragment key={i}>{part.text}</Fragment>
    ),
  );
