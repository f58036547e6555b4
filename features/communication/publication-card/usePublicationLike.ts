/*
 * Lets a like show before the server has confirmed it. The hook lays a local choice over what the
 * card's data says, derives the heart and the count from both, and sends the mutation that fits
 * the state shown at the press. A like that went through is also tracked, while taking one back is
 * not. Whichever way the request ends, the publications are refreshed.
 */
import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { useTracking } from "../../../core/analytics/useTracking";
import { likeOf, type PublicationLike } from "./likeOf";
import {
  useLikePublicationTargetMutation,
  useUnlikePublicationTargetMutation,
  type PublicationCardFragment,
} from "./PublicationCard.generated";
import { refreshPublications } from "./refreshPublications";
import { showDefaultError } from "./showDefaultError";

const trackedLikes = {
  ARTICLE: ["u_communication_article_like", "article"],
  COMPANY_DOCUMENT: ["u_communication_document_like", "document"],
  PUBLICATION: ["u_communication_actuality_like", "actuality"],
} as const;

/** The heart of a card. It changes at once, and back when that fails. */
export const usePublicationLike = (publication: PublicationCardFragment) => {
  const { track } = useTracking();
  const client = useApolloClient();
  const [like, { loading: isLiking }] = useLikePublicationTargetMutation();
  const [unlike, { loading: isUnliking }] = useUnlikePublicationTargetMutation();
  // Holds until the card is read anew.
  const [choice, setChoice] = useState<{ on: PublicationCardFragment; isLiked: boolean }>();

  const stored = likeOf(publication);
  // The choice counts only for the very object it was made on, so a card that arrives as a new
  // object drops it without any reset.
  const isLiked = choice?.on === publication ? choice.isLiked : stored.isLiked;
  // Adds only the difference to the stored count: 5 stored and not liked, then pressed, gives 5 +
  // 1 - 0 = 6. Once the stored data says liked too, the terms cancel out and nothing is counted
  // twice.
  const count = stored.count + Number(isLiked) - Number(stored.isLiked);

  const trackLike = ({ targetId, targetType, name }: PublicationLike) => {
    const [event, kind] = trackedLikes[targetType];
    track(event, {
      [`${kind}_id`]: targetId,
      [`${kind}_name`]: name,
      like_origin: "actuality",
    });
  };

  const toggle = async () => {
    if (isLiking || isUnliking) return;
    const { targetId, targetType } = stored;
    const variables = { targetId, targetType };
    setChoice({ on: publication, isLiked: !isLiked });
    try {
      if (isLiked) await unlike({ variables });
      else {
        await like({ variables });
        trackLike(stored);
      }
    } catch (error) {
      // Here isLiked is still the value from the render in which the press happened, so this puts
      // back what was shown before it.
      setChoice({ on: publication, isLiked });
      showDefaultError(error);
    }
    // After a failure too: it may have been done all the same.
    refreshPublications(client);
  };

  return { isLiked, count, toggleLike: () => void toggle() };
};
