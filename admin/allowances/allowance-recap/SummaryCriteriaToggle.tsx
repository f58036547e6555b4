/*
 * Folds the criteria of an audience behind a button, and renders nothing at all when there are
 * none to unfold.
 */
import { useId, useState, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { textButtonClass } from "./SummaryListItem";

interface SummaryCriteriaToggleProps {
  /** There is something to unfold. */
  hasCriteria: boolean;
  children: ReactNode;
}

export const SummaryCriteriaToggle = ({ hasCriteria, children }: SummaryCriteriaToggleProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionSummary.grantees" });
  const [isOpen, setIsOpen] = useState(false);
  const id = useId();
  // Stands after the hooks, since React needs them called in the same order on each render. The
  // children are mounted only while open, but their container stays, so that `aria-controls` keeps
  // pointing at an existing element.
  if (!hasCriteria) return null;
  return (
    <div>
      <button
        type="button"
        aria-expanded={isOpen}
        aria-controls={id}
        onClick={() => setIsOpen(!isOpen)}
        className={textButtonClass}
      >
        {t(isOpen ? "seeLess" : "seeAll")}
      </button>
      <div id={id}>{isOpen && children}</div>
    </div>
  );
};
