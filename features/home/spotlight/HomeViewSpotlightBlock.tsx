import { useSuspenseQuery } from "@apollo/client/react";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useUserModeContext } from "../../../core/graphql/UserModeContext";
import { Button } from "../../../ui/controls/Button";
import { QueryError } from "../../../ui/feedback/QueryError";
import { HomeViewBlock, type HomeBlockProps } from "../home-page/HomeViewBlock";
import { SpotlightCarouselDocument } from "./HomeSpotlight.generated";
import { HomeViewSpotlightReorderModal } from "./HomeViewSpotlightReorderModal";
import { SpotlightCarousel } from "./SpotlightCarousel";
import { spotlightVariables } from "./spotlightQuery";

/**
 * What the company has pinned. Without pins there is no such block, and nothing below may move when
 * that turns out: so the page waits for the answer, which comes together with its own.
 */
export const HomeViewSpotlightBlock = (props: HomeBlockProps) => {
  const { t } = useTranslation("home");
  const { isUserMode } = useUserModeContext();
  const [isOrdering, setIsOrdering] = useState(false);
  const { data, refetch } = useSuspenseQuery(SpotlightCarouselDocument, {
    variables: spotlightVariables,
    errorPolicy: "all",
  });
  const highlights = data?.highlightPagination?.edges.map(({ node }) => node);
  if (highlights?.length === 0) return null;

  return (
    <HomeViewBlock
      {...props}
      title={t("components.homeViewSpotlight.title")}
      editButton={
        <Button
          variant="stroke"
          color="neutral"
          size="small"
          iconLeft="EditOutline"
          onClick={() => setIsOrdering(!isOrdering)}
        >
          {t("components.block.edit")}
        </Button>
      }
    >
      {highlights ? (
        // A new first card would stand out of sight: the row keeps to the card that it showed.
        <SpotlightCarousel key={highlights[0]?.id} highlights={highlights} />
      ) : (
        <QueryError size="small" onRetry={() => refetch()} />
      )}
      {!isUserMode && (
        <HomeViewSpotlightReorderModal isOpen={isOrdering} onClose={() => setIsOrdering(false)} />
      )}
    </HomeViewBlock>
  );
};
