/*
 * Draws the line that names the publishing company with its logo and the date, followed by a link
 * to the attachments when there are any.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { ProductLogoImage } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import type { ArticleContentFragment } from "./ArticleDetailPage.generated";

/**
 * Just the fields it reads, though ArticleContent spreads the whole article into it.
 */
type ArticlePublicationProps = Pick<
  ArticleContentFragment,
  "author" | "createdAt" | "attachmentsPagination"
>;

/** Who published an article and when, and what comes with it. */
export const ArticlePublication = ({
  author,
  createdAt,
  attachmentsPagination: { totalCount },
}: ArticlePublicationProps) => {
  const { t } = useTranslation("communication");
  // Undefined when there is no author. Logo and name fall back separately, so a company without a
  // logo keeps its own name beside the product's picture.
  const company = author?.company;
  // The link stays on the current route and only sets the hash, which matches the id of the
  // attachments block in ArticleContent. It shows by the total count, not by the attachments
  // loaded.
  return (
    <Text as="div" italic className="flex flex-wrap items-center gap-x-1.5 gap-y-1">
      {t("components.ArticleContent.publishedBy")}
      <img src={company?.logo?.file.url ?? ProductLogoImage} alt="Logo" className="h-5 w-auto" />
      <strong>{company?.displayName ?? "Plenvo"}</strong>
      <span>
        <Translation
          i18nKey="communication:components.ArticleContent.date"
          values={{ date: createdAt }}
        />
      </span>
      {totalCount > 0 && (
        <>
          {" - "}
          <Link
            to="."
            hash="attachments"
            // One step back leaves the article.
            replace
            className="inline-flex items-center gap-1 text-primary-dark hover:underline"
          >
            {t("components.ArticleContent.attachements", { count: totalCount })}
            <KitIcon name="ChevronDownOutline" />
          </Link>
        </>
      )}
    </Text>
  );
};
