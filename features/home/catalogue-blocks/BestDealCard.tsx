/*
 * Draws one deal of the catalogue as a link to its campaign page, and a placeholder for the time
 * the deals load. Both take height and width from one shared constant, so the row keeps its
 * measure when cards replace placeholders. The card expects a deal prepared by toBestDeal, where a
 * missing logo is an empty string and an absent offer or discount simply has no key.
 */
import { Link } from "@tanstack/react-router";
import { cn } from "../../../ui/cn";
import { Tag } from "../../../ui/controls/Tag";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { BestDealOfferType, type BestDeal } from "./bestDeal";

interface BestDealCardProps {
  deal: BestDeal;
  /**
   * Runs besides the link's own navigation, so it need not navigate itself.
   */
  onClick: () => void;
  className?: string;
}

const size = "h-20 w-[280px] md:w-[320px]";
/**
 * Looked up by the deal's offer type and spread into the tag: a type added to BestDealOfferType
 * needs an entry here too.
 */
const looks = {
  INTERNAL: { color: "primary", className: "max-w-28" },
  SPECIAL: {
    color: "warning",
    className: "max-w-28 rounded-tl-[12px] rounded-tr-[4px] rounded-br-[12px] rounded-bl-[4px]",
  },
} as const;

/**
 * The deal's own label goes before the fixed text. An internal offer carries no label and so reads
 * "Offre interne".
 */
export const BestDealCard = ({ deal, onClick, className }: BestDealCardProps) => {
  const { id, logo, title, offerType, offerTypeLabel, discount } = deal;
  return (
    <Link
      to="/explore/$campaignId"
      params={{ campaignId: id }}
      onClick={onClick}
      className={cn(
        "flex items-center gap-3 rounded-lg pr-2 transition-colors hover:bg-neutral-lightest",
        size,
        className,
      )}
    >
      <span className="grid size-16 shrink-0 place-items-center overflow-hidden rounded-lg border border-neutral-lighter bg-white">
        {logo && <img src={logo} alt={`${title} logo`} className="size-full object-contain" />}
      </span>
      <span className="flex min-w-0 flex-col gap-1">
        <Text as="h3" semibold className="truncate">
          {title}
        </Text>
        <span className="flex min-h-6 gap-1.5">
          {offerType && (
            <Tag variant="plain" {...looks[offerType]}>
              {offerTypeLabel || BestDealOfferType[offerType]}
            </Tag>
          )}
          {discount && (
            <Tag color="primary" className="max-w-28">
              {discount}
            </Tag>
          )}
        </span>
      </span>
    </Link>
  );
};

export const BestDealCardSkeleton = () => (
  <div className={cn("flex items-center gap-3", size)}>
    <Skeleton className="size-16 shrink-0 rounded-lg" />
    <div className="flex grow flex-col gap-1">
      <Skeleton.Typography rows={[60]} />
      <Skeleton className="h-6 w-16 rounded-full" />
    </div>
  </div>
);
