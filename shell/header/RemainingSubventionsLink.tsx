/*
 * Shows the remaining subventions as a pill that leads to the advantages page. The plain link
 * takes its amount from outside. The withProxy form wraps it in RemainingSubventionsAmount, which
 * passes down the amount and the loading state, and adds the tracking. Both are exported as one
 * component.
 */
import { Link } from "@tanstack/react-router";
import { useTracking } from "../../core/analytics/useTracking";
import { useFormatMoney } from "../../core/money/useFormatMoney";
import { cn } from "../../ui/cn";
import { SmallPigImage } from "../../ui/pictures/pictures";
import { RemainingSubventionsAmount } from "../../frame/header/RemainingSubventionsAmount";

interface Look {
  /** Dark stands on a picture. */
  variant?: "default" | "dark";
  className?: string;
}

interface RemainingSubventionsLinkProps extends Look {
  /** In cents. */
  amount: number;
  /** The amount isn't known yet: nobody is told of an empty one meanwhile. */
  isLoading?: boolean;
  /**
   * The plain link tracks nothing by itself; a caller that wants it does so here.
   */
  onClick?: () => void;
}

/**
 * The ground applies whatever the amount. In the default look an amount of 0 gets
 * "text-neutral-dark" and 1250 gets "text-primary-dark"; a negative amount would get neither and
 * inherit its colour.
 */
const looks = {
  default: {
    ground: "bg-primary-lightest hover:bg-primary-lighter",
    none: "text-neutral-dark",
    some: "text-primary-dark hover:text-neutral-darkest",
  },
  dark: {
    ground: "bg-primary-dark hover:brightness-110",
    none: "text-neutral-lighter",
    some: "text-white",
  },
};

/**
 * While the amount loads its text is only invisible, not removed, so the pill keeps its place and
 * can already be followed.
 */
const RemainingSubventionsLink = ({
  amount,
  isLoading = false,
  onClick,
  variant = "default",
  className,
}: RemainingSubventionsLinkProps) => {
  const formatMoney = useFormatMoney();
  const { ground, none, some } = looks[variant];
  return (
    <Link
      to="/advantages"
      onClick={onClick}
      className={cn(
        "flex h-11 shrink-0 items-center gap-2 rounded-full pr-4 pl-3 transition",
        ground,
        amount === 0 && none,
        amount > 0 && some,
        className,
      )}
    >
      <img src={SmallPigImage} alt="Small Pig" className="size-6" />
      <span className={cn("heading-4 font-extrabold tabular-nums", isLoading && "invisible")}>
        {formatMoney(amount)}
      </span>
    </Link>
  );
};

/**
 * Takes only the look, because the amount and the loading state come from the render function
 * below. The tracked amount is the one passed at the last render, in the same unit as the link's,
 * and is sent even while it is loading.
 */
const RemainingSubventionsLinkWithProxy = (look: Look) => {
  const { track } = useTracking();
  return (
    <RemainingSubventionsAmount>
      {(amount, isLoading) => (
        <RemainingSubventionsLink
          {...look}
          amount={amount}
          isLoading={isLoading}
          onClick={() =>
            track("u_benefits_banner_click", {
              subsidy_amount_available: amount,
              benefit_banner_type: "piggy",
            })
          }
        />
      )}
    </RemainingSubventionsAmount>
  );
};

// The form that asks for the amount itself is a part of the link's name.
const LinkWithProxy = Object.assign(RemainingSubventionsLink, {
  withProxy: RemainingSubventionsLinkWithProxy,
});
/**
 * Exported under the plain link's name, so importers reach both forms through it:
 * RemainingSubventionsLink and RemainingSubventionsLink.withProxy.
 */
export { LinkWithProxy as RemainingSubventionsLink };
