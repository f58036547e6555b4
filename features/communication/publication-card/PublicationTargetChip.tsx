/*
 * Turns the type of a post's target into a small labelled tag. PublicationCover lays it over the
 * picture, so a post without a picture has no tag either.
 */
import { useTranslation } from "react-i18next";
import { Tag } from "../../../ui/controls/Tag";
import type { PublicationCardFragment } from "./PublicationCard.generated";

/** Tells on a cover what kind of thing it is that the post announces. */
export const PublicationTargetChip = ({
  fragment: { target },
}: {
  fragment: Pick<PublicationCardFragment, "target">;
}) => {
  const { t } = useTranslation("common");
  switch (target?.__typename) {
    case "Article":
      return (
        <Tag iconLeft="FileDuplicateOutline" className="bg-white">
          {t("highlight.type.article")}
        </Tag>
      );
    case "CompanyDocument":
      return <Tag iconLeft="DocOutline">{t("highlight.type.companyDocument")}</Tag>;
    // A folder has no picture of its own, so on a cover this tag lies over the post's.
    case "CompanyFolder":
      return (
        <Tag iconLeft="DocOutline" className="bg-white">
          {t("highlight.type.companyFolder")}
        </Tag>
      );
    // Takes posts without a target as well as types without a case, such as Campaign: their cover
    // stays bare.
    default:
      return null;
  }
};
