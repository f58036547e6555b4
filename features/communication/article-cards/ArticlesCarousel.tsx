import { useTranslation } from "react-i18next";
import { listedEdges } from "../../../core/graphql/listedEdges";
import { Carousel } from "../../../ui/carousel/Carousel";
import { CarouselNext, CarouselPrevious } from "../../../ui/carousel/CarouselArrows";
import { CarouselContent } from "../../../ui/carousel/CarouselContent";
import { CarouselItem } from "../../../ui/carousel/CarouselItem";
import { cn } from "../../../ui/cn";
import { EmptyNote } from "../../../ui/feedback/EmptyNote";
import { QueryError } from "../../../ui/feedback/QueryError";
import { FeedImage } from "../../../ui/pictures/pictures";
import { ArticleCard, type ArticleCardVariant } from "./ArticleCard";
import { useArticlesCarouselQuery } from "./ArticleCards.generated";

interface ArticlesCarouselProps {
  maxCount?: number;
  variant?: ArticleCardVariant;
  /** The article being read is left out. */
  currentArticleId?: string;
  /** The page has just asked for them itself. */
  isPreloaded?: boolean;
  className?: string;
}

const options = { slidesToScroll: "auto", containScroll: "trimSnaps" } as const;
const slideWidth = { default: "basis-48 lg:basis-60", large: "basis-[269px]" };

/** The latest articles, side by side. */
export const ArticlesCarousel = ({
  maxCount,
  variant = "default",
  currentArticleId,
  isPreloaded = false,
  className,
}: ArticlesCarouselProps) => {
  const { t } = useTranslation("translation");
  const { data, loading, error, refetch } = useArticlesCarouselQuery({
    variables: {
      ...(maxCount !== undefined && { take: maxCount }),
      ...(currentArticleId && { filter: { id: { isNot: currentArticleId } } }),
    },
    fetchPolicy: isPreloaded ? "cache-first" : "cache-and-network",
  });
  const edges = listedEdges(data?.articlesPagination).slice(0, maxCount);
  const isFirstLoad = loading && !data;

  if (error && !edges.length) return <QueryError size="small" onRetry={() => refetch()} />;
  if (data && !edges.length)
    return currentArticleId ? null : (
      <EmptyNote picture={FeedImage}>{t("articles.emptyState.message")}</EmptyNote>
    );
  return (
    <Carousel
      opts={options}
      aria-label={t("articles.title")}
      aria-busy={isFirstLoad || undefined}
      className={className}
    >
      <CarouselContent className="gap-4">
        {edges.map(({ node }) => (
          <CarouselItem key={node.id} className={slideWidth[variant]}>
            <ArticleCard article={node} variant={variant} />
          </CarouselItem>
        ))}
        {isFirstLoad &&
          Array.from({ length: 4 }, (_, index) => (
            <CarouselItem key={index} aria-hidden className={cn(slideWidth[variant])}>
              <ArticleCard.Skeleton />
            </CarouselItem>
          ))}
      </CarouselContent>
      <CarouselPrevious />
      <CarouselNext />
    </Carousel>
  );
};
