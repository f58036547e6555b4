/*
 * Draws one row of the reorder dialog: the handle it is given, a label found by the highlight's
 * kind, and a button that removes it. The loading state is the row's own, so removing one
 * highlight doesn't set the other rows' buttons loading.
 */
import { useState, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { coverOnLeave } from "../../../ui/coverOnLeave";
import { Text } from "../../../ui/text/Text";
import type { HomeViewSpotlightBlockReorderModalHighlightFragment as Highlight } from "./HomeSpotlight.generated";

interface HomeViewSpotlightReorderModalCardProps {
  highlight: Highlight;
  /** Settles once the highlight is gone, or can't be. */
  onDelete: () => Promise<void>;
  handle: ReactNode;
}

/**
 * The kinds carry their label under different names, and __typename tells which to read. An
 * unlisted kind or a missing target gives undefined: the row then has no text but keeps its
 * button.
 */
const labelOf = ({ target }: Highlight, untitled: string) => {
  switch (target?.__typename) {
    case "Article":
      return target.articleLabel;
    case "Publication":
      return target.publicationLabel;
    case "CompanyDocument":
      // An empty name counts as none: with "" as label and "plan.pdf" as file name, the row reads
      // "plan.pdf".
      return target.documentLabel || target.file.originalName || untitled;
    case "CompanyFolder":
      return target.folderLabel;
    case "Gathering":
      return target.gatheringLabel;
    default:
      return undefined;
  }
};

export const HomeViewSpotlightReorderModalCard = ({
  highlight,
  onDelete,
  handle,
}: HomeViewSpotlightReorderModalCardProps) => {
  const { t } = useTranslation("home", { keyPrefix: "components.homeViewSpotlightReorderModal" });
  const [isDeleting, setIsDeleting] = useState(false);
  const label = labelOf(highlight, t("untitledDocument"));
  // The button is released once onDelete resolves, also if the highlight is still there.
  const remove = async () => {
    setIsDeleting(true);
    await onDelete();
    setIsDeleting(false);
  };
  return (
    <div
      ref={coverOnLeave}
      className="flex min-w-0 items-center gap-2 rounded-md border border-neutral-lighter py-1 pr-3 pl-1"
    >
      {handle}
      <Text as="span" semibold className="line-clamp-2 min-w-0 grow wrap-anywhere">
        {label}
      </Text>
      <Button
        variant="stroke"
        color="neutral"
        size="small"
        iconOnly="CrossOutline"
        aria-label={t("buttons.delete", { label })}
        loading={isDeleting}
        onClick={() => void remove()}
      />
    </div>
  );
};
