/*
 * Draws one bullet of the recap, either from a text that can be shortened and unfolded, or from
 * any content given as children.
 */
import { useState, type ReactNode } from "react";
import { useTranslation } from "react-i18next";

/**
 * The `never` members make the compiler refuse an item with both a text and children.
 */
type SummaryListItemProps =
  | {
      /** Cut at first when it is long, unless it isn't expandable. */
      text: string;
      expandable?: boolean;
      children?: never;
    }
  | { text?: never; expandable?: never; children: ReactNode };

const shortLength = 35;
export const textButtonClass =
  "min-h-6 cursor-pointer text-caption text-neutral-medium underline underline-offset-2";

export const SummaryListItem = ({ text, expandable = true, children }: SummaryListItemProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionSummary" });
  // Decided on the first render and kept from then on. A text of 35 characters stays whole; one of
  // 36 shows its first 35 and "..." until it is unfolded.
  const [isCut] = useState(expandable && text !== undefined && text.length > shortLength);
  const [isOpen, setIsOpen] = useState(false);
  // Children are rendered as they come, without shortening or a button. An empty text isn't
  // undefined and takes the path below.
  if (text === undefined) return <li className="wrap-anywhere">{children}</li>;
  return (
    <li className="wrap-anywhere whitespace-pre-line">
      {isCut && !isOpen ? `${text.slice(0, shortLength)}...` : text}
      {isCut && (
        <>
          {" "}
          <button
            type="button"
            aria-expanded={isOpen}
            onClick={() => setIsOpen(!isOpen)}
            className={textButtonClass}
          >
            {t(isOpen ? "seeLess" : "showAll")}
          </button>
        </>
      )}
    </li>
  );
};
