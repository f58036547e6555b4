/*
 * Shows an amount of money as a link to the advantages page, in colour while something is left and
 * in grey otherwise. The plain button draws what it is given; the withProxy form gets amount and
 * loading state from RemainingSubventionsAmount, through a function as its child, and reports
 * clicks. Both leave under one name, so HomeView writes RemainingSubventionsButton.withProxy.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { RemainingSubventionsAmount } from "../../../frame/header/RemainingSubventionsAmount";
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { SmallPigImage } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";

interface RemainingSubventionsButtonProps {
  /** In cents. */
  amount: number;
  /** The amount isn't known yet: nobody is told of an empty one meanwhile. */
  isLoading: boolean;
  /**
   * Runs beside the link's navigation, not in place of it.
   */
  onClick?: () => void;
}

/** What is left of the viewer's allowances, and the way to them. */
const RemainingSubventionsButton = ({
  amount,
  isLoading,
  onClick,
}: RemainingSubventionsButtonProps) => {
  const { t } = useTranslation("core");
  const formatMoney = useFormatMoney();
  // Zero and anything below it turn the card grey. Loading plays no part, so the colours follow
  // whatever amount is passed meanwhile.
  const hasSome = amount > 0;
  // While loading, the amount is invisible but still laid out, so its line keeps its height when
  // the number appears. The wide right padding leaves room for the picture, which is positioned
  // over the corner.
  return (
    <Link
      to="/advantages"
      onClick={onClick}
      className={cn(
        "group relative flex min-h-20 shrink-0 items-center justify-between gap-6 overflow-hidden rounded-xl py-3 pr-20 pl-5 transition-shadow hover:shadow-md lg:min-w-80",
        hasSome
          ? "bg-primary-lightest text-primary-dark"
          : "bg-neutral-lighter text-neutral-medium",
      )}
    >
      <span className="flex min-w-0 flex-col">
        <Text type="caption" as="span" semibold>
          {t("components.remainingSubventionsButton.allAdvantages")}
        </Text>
        <span className={cn("heading-2 font-extrabold tabular-nums", isLoading && "invisible")}>
          {formatMoney(amount)}
        </span>
      </span>
      <span
        className={cn(
          "z-10 grid size-9 shrink-0 place-items-center rounded-md transition-[translate] group-hover:translate-x-0.5",
          hasSome && "bg-primary text-on-primary",
        )}
      >
        <KitIcon name="ArrowRightOutline" size={18} />
      </span>
      <img
        src={SmallPigImage}
        alt=""
        className={cn("absolute -right-2 -bottom-3 size-20", !hasSome && "opacity-60 grayscale")}
      />
    </Link>
  );
};

/**
 * The click reports the amount as it came, in cents and not formatted.
 */
const RemainingSubventionsButtonWithProxy = () => {
  const { track } = useTracking();
  return (
    <RemainingSubventionsAmount>
      {(amount, isLoading) => (
        <RemainingSubventionsButton
          amount={amount}
          isLoading={isLoading}
          onClick={() =>
            track("u_benefits_banner_click", {
              subsidy_amount_available: amount,
              benefit_banner_type: "banner",
            })
          }
        />
      )}
    </RemainingSubventionsAmount>
  );
};

// The form that asks for the amount itself is a part of the button's name.
const ButtonWithProxy = Object.assign(RemainingSubventionsButton, {
  withProxy: RemainingSubventionsButtonWithProxy,
});
/**
 * Object.assign adds withProxy to the component itself and returns that same function, so the
 * exported name still works as the plain button.
 */
export { ButtonWithProxy as RemainingSubventionsButton };
