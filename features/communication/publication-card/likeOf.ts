import type { LikeTargetType } from "../../../core/graphql/types.generated";
import type { PublicationCardFragment } from "./PublicationCard.generated";

export interface PublicationLike {
  isLiked: boolean;
  count: number;
  targetId: string;
  targetType: LikeTargetType;
  /** What analytics call it. */
  name: string;
}

/** What a heart on the card is for: the article or document that the post tells of, or the post. */
export const likeOf = (publication: PublicationCardFragment): PublicationLike => {
  const { target } = publication;
  const likeable = (
    { id, isLikedByViewer, likeCount }: { id: string; isLikedByViewer: boolean; likeCount: number },
    targetType: LikeTargetType,
    name: string | null,
  ) => ({
    isLiked: isLikedByViewer,
    count: likeCount,
    targetId: id,
    targetType,
    name: name ?? "",
  });
  switch (target?.__typename) {
    case "Article":
      return likeable(target, "ARTICLE", target.title);
    case "CompanyDocument":
      return likeable(target, "COMPANY_DOCUMENT", target.companyDocumentName);
    default:
      return likeable(publication, "PUBLICATION", publication.title);
  }
};
