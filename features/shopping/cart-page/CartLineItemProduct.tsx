/*
 * Lays out the article side of a cart line: the brand's logo as a link to the campaign, the title
 * as a button, then the holders and whatever else the caller nests. The one piece of state is
 * whether the title is unfolded.
 */
import { Link } from "@tanstack/react-router";
import { useState, type ReactNode } from "react";
import { formatDate } from "../../../core/dates/dates";
import { cn } from "../../../ui/cn";
import { FallbackImage } from "../../../ui/pictures/FallbackImage";
import type { CartLine } from "./lineStock";

interface CartLineItemProductProps {
  line: CartLine;
  /**
   * Fades the logo only; the title keeps its full strength.
   */
  isDimmed: boolean;
  /** Stands beside the date. */
  holders?: ReactNode;
  children?: ReactNode;
}

export const CartLineItemProduct = ({
  line,
  isDimmed,
  holders,
  children,
}: CartLineItemProductProps) => {
  // While false, the title is cut after two lines, and its full text can still be read from the
  // title attribute.
  const [showMore, setShowMore] = useState(false);
  const { brand, name } = line.productVariant.product;
  const date = line.metadata?.date;
  // Without a date only the name remains, with no dash after it.
  const title = [name, date && formatDate(date, "L")].filter(Boolean).join(" - ");
  // Without a logo the link stays as an empty box, so titles keep their alignment.
  const logo = brand.logo?.file.url;
  return (
    <div className="flex min-w-0 gap-4">
      <Link
        to="/explore/$campaignId"
        params={{ campaignId: line.offer.campaign?.id ?? "" }}
        aria-label={brand.name}
        className={cn(
          "grid size-12 shrink-0 place-items-center overflow-hidden rounded-md border border-neutral-lighter bg-white",
          isDimmed && "opacity-50",
        )}
      >
        {logo && <FallbackImage src={logo} alt="Brand logo" className="size-full object-contain" />}
      </Link>
      <div className="min-w-0 flex-1 self-center">
        <button
          type="button"
          title={title}
          aria-expanded={showMore}
          className={cn(
            "text-left text-body font-semibold wrap-anywhere",
            !showMore && "line-clamp-2",
          )}
          onClick={() => setShowMore(!showMore)}
        >
          {title}
        </button>
        {holders && <div className="text-caption">{holders}</div>}
        {children}
      </div>
    </div>
  );
};
