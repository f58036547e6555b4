/*
 * Explains an empty list with a translated sentence, in which an action button may reset the
 * filters.
 */
import type { ComponentProps } from "react";
import { Translation } from "../../../ui/text/Translation";
import type { ReviewList } from "./useDecisions";

interface NoRequestsProps {
  view: ReviewList;
  /**
   * Selects the key: true reads `resetFilters` and false `placeholder`, both under the view's own
   * texts.
   */
  isFiltered: boolean;
  onReset: () => void;
}

/**
 * Takes the place of `action` within the sentence, hence a button that is styled like a link.
 */
const TextButton = ({
  children,
  onClick,
}: Pick<ComponentProps<"button">, "children" | "onClick">) => (
  <button
    type="button"
    className="min-h-6 font-semibold text-primary-dark underline underline-offset-2"
    onClick={onClick}
  >
    {children}
  </button>
);

/** In the place of a list's rows: none match, or there are none at all. */
export const NoRequests = ({ view, isFiltered, onReset }: NoRequestsProps) => (
  <Translation
    i18nKey={`adminUsers:views.${view}.${isFiltered ? "resetFilters" : "placeholder"}`}
    components={{ action: <TextButton onClick={onReset} /> }}
  />
);
