/*
 * Offers the kinds of posts as a row of chips, one of them selected. The selection lives here and
 * is reported through onFilter at each press, so the parent can follow it but not set it.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import type { PublicationTargetType } from "../../../core/graphql/types.generated";
import { cn } from "../../../ui/cn";
import { Button } from "../../../ui/controls/Button";

/** Absent for all posts, null for those that announce nothing else. */
export type PublicationFilter = PublicationTargetType | null | undefined;

interface PublicationListFilterProps {
  className?: string;
  /**
   * Not called on mounting, so the parent has to start from undefined itself to match the chip for
   * all posts. Pressing the selected chip reports its value once more.
   */
  onFilter: (filter: PublicationFilter) => void;
}

/** Which kind of posts the feed shows. */
export const PublicationListFilter = ({ className, onFilter }: PublicationListFilterProps) => {
  // The first namespace is the default one; keys from the second need the prefix common.
  const { t } = useTranslation(["translation", "common"]);
  const [selected, setSelected] = useState<PublicationFilter>();
  // Undefined and null are two different chips. The strict comparison below keeps them apart, and
  // as keys they become "undefined" and "null". The count of 2 asks for the plural of a kind's
  // name.
  const chips = [
    { filter: undefined, text: t("feed.list.filter.all") },
    { filter: null, text: t("feed.list.filter.publications"), icon: "EditSimpleOutline" },
    {
      filter: "ARTICLE",
      text: t("common:publication.targetType.ARTICLE", { count: 2 }),
      icon: "FeedOutline",
    },
    {
      filter: "COMPANY_DOCUMENT",
      text: t("common:publication.targetType.COMPANY_DOCUMENT", { count: 2 }),
      icon: "AttachmentOutline",
    },
  ] as const;

  return (
    <div
      role="group"
      aria-label={t("feed.list.filter.label")}
      className={cn("-m-1 flex gap-2 overflow-x-auto p-1 max-md:-mx-4 max-md:px-4", className)}
    >
      {chips.map(({ filter, text, ...chip }) => (
        <Button
          key={String(filter)}
          size="small"
          color="neutral"
          variant={filter === selected ? "plain" : "ghost"}
          iconLeft={"icon" in chip ? chip.icon : undefined}
          aria-pressed={filter === selected}
          onClick={() => {
            // Sets the value even if it is selected already, so a second press doesn't clear the
            // filter; only the first chip leads back to all posts.
            setSelected(filter);
            onFilter(filter);
          }}
          className="shrink-0 rounded-full"
        >
          {text}
        </Button>
      ))}
    </div>
  );
};
