/*
 * Writes the head of a post: logo, author, what was posted and how long ago. A post without a
 * company is signed with the product's name, and one without publishedAt is a draft, which gets a
 * tag in place of the verb and the time. The type of the target picks the wording through a table
 * of translation keys.
 */
import { useTranslation } from "react-i18next";
import { formatDate, formatFromNow } from "../../../core/dates/dates";
import { Tag } from "../../../ui/controls/Tag";
import { Text } from "../../../ui/text/Text";
import { PublicationAuthorLogo } from "./PublicationAuthorLogo";
import type { PublicationCardFragment } from "./PublicationCard.generated";

/**
 * Taken from the generated fragment, so a type added to the target there stops the table below
 * from compiling until it has an entry.
 */
type Target = NonNullable<PublicationCardFragment["target"]>["__typename"];

/**
 * The last part of the keys under feed.hasPublished. The four subvention types share one wording.
 */
const kinds: Record<Target, string> = {
  Article: "article",
  Campaign: "campaign",
  CompanyDocument: "document",
  CompanyFolder: "folder",
  PointOfContact: "poc",
  SubventionDiscountAmount: "subvention",
  SubventionDiscountPercentage: "subvention",
  SubventionDraft: "subvention",
  SubventionFund: "subvention",
};

/** Who posted what, and when. */
export const PublicationAuthorLine = ({
  publication: { company, target, publishedAt, isHighlighted },
}: {
  publication: PublicationCardFragment;
}) => {
  const { t } = useTranslation("translation");
  // A CompanyDocument leads to feed.hasPublished.document, and a post without a target to
  // feed.hasPublished.default.
  const kind = target ? kinds[target.__typename] : "default";
  // The time reads as a distance from now, with the full date in its title. Its class relative
  // lifts it above the card's link, as otherwise the pointer would meet the link and the title
  // would never show.
  return (
    <div className="flex min-w-0 grow items-center gap-3">
      <PublicationAuthorLogo isGlobal={!company} />
      <div className="flex min-w-0 flex-col gap-0.5">
        <div className="flex flex-wrap items-center gap-x-2 gap-y-1">
          <Text as="span">
            <strong>{company?.displayName || "Plenvo"}</strong>
            {"\u00A0"}
            {publishedAt && t(`feed.hasPublished.${kind}`)}
          </Text>
          {!publishedAt && <Tag>{t("feed.draft")}</Tag>}
          {isHighlighted && (
            <Tag color="warning" iconLeft="SparksOutline">
              {t("feed.highlighted")}
            </Tag>
          )}
        </div>
        {publishedAt && (
          <Text type="caption" as="span" className="text-neutral-medium">
            <time
              dateTime={new Date(publishedAt).toISOString()}
              title={formatDate(publishedAt, "DD MMM YYYY")}
              className="relative"
            >
              {formatFromNow(publishedAt, true)}
            </time>
          </Text>
        )}
      </div>
    </div>
  );
};
