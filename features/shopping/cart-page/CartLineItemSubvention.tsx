/*
 * Explains the allowance of a cart line: an icon with its terms, struck through once expired, then
 * a note that it is over or why a percentage was not given in full. The wording of the terms
 * follows from the kind of allowance. The terms are read from the allowance but the shortfall from
 * the line, so both props must belong to the same line.
 */
import {
  isSubventionDiscountAmount,
  isSubventionDiscountPercentage,
  isSubventionFixedPrice,
} from "../../../core/pricing/typeguards";
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { CartLineItemPercentageDiscount } from "./CartLineItemPercentageDiscount";
import { percentageShortfall, type LineAllowance } from "./lineAllowance";
import type { CartLine } from "./lineStock";

/**
 * Start of the translation keys used below; each use adds its own ending.
 */
const offerTexts = "campaignDetails.offers.offer";

const SeeConditions = ({ subventionId }: { subventionId: string }) => {
  const { t } = useTranslation();
  return (
    <Link
      to="/advantages"
      search={{ subventionId, drawerName: "detail" }}
      className="font-semibold underline underline-offset-2"
    >
      {t(`${offerTexts}.seeConditions`)}
    </Link>
  );
};

/**
 * An amount returns early with its text alone, while a fixed price and a percentage are followed
 * by the link to the conditions. Once the first two kinds are ruled out, only the percentage type
 * is left, which is what CartLineItemPercentageDiscount accepts.
 */
const Terms = ({ discountSubvention, remainingQuantity }: LineAllowance) => {
  const formatMoney = useFormatMoney();
  if (isSubventionDiscountAmount(discountSubvention))
    return (
      <Translation
        i18nKey={`${offerTexts}.discountDetails`}
        count={remainingQuantity}
        values={{
          productsQuantity: remainingQuantity,
          discount: formatMoney(discountSubvention.amountDiscounted),
        }}
        components={{ funded: <strong /> }}
      />
    );
  // For a percentage of 0 CartLineItemPercentageDiscount renders nothing, and the link to the
  // conditions stands alone.
  return (
    <>
      {isSubventionFixedPrice(discountSubvention) ? (
        <>
          <Translation
            i18nKey={`${offerTexts}.fixedPriceDiscount`}
            count={remainingQuantity}
            values={{
              max: remainingQuantity,
              discount: formatMoney(discountSubvention.priceValue),
            }}
            components={{ 1: <strong /> }}
          />
          {" - "}
        </>
      ) : (
        <CartLineItemPercentageDiscount
          allowance={discountSubvention}
          remainingQuantity={remainingQuantity}
        />
      )}
      <SeeConditions subventionId={discountSubvention.id} />
    </>
  );
};

interface CartLineItemSubventionProps {
  line: CartLine;
  allowance: LineAllowance;
}

/** What an allowance takes off the price of a line, and why not more. */
export const CartLineItemSubvention = ({ line, allowance }: CartLineItemSubventionProps) => {
  const { t } = useTranslation();
  const { discountSubvention, isExpired } = allowance;
  // Testing this constant in the JSX also narrows discountSubvention, without which
  // percentageDiscounted could not be read there.
  const isPercentage = isSubventionDiscountPercentage(discountSubvention);
  // Either the ending of a translation key or undefined. A price of 2500 at 50 percent should drop
  // by 1250; with a cap of 500 that is too much, so the result is maxAmountPerArticleExcess.
  const shortfall = percentageShortfall(line);
  return (
    <div className="mt-1.5 flex flex-col gap-1">
      <div className={cn("flex gap-1.5", isExpired ? "text-neutral-medium" : "text-primary-dark")}>
        <KitIcon
          name={isPercentage ? "BadgePercentOutline" : "SparksOutline"}
          className="mt-0.5 shrink-0"
        />
        <Text type="caption" className={cn(isExpired && "line-through")}>
          <Terms {...allowance} />
        </Text>
      </div>
      {isExpired && (
        <Text type="caption" className="text-neutral-medium">
          {t("CartLineItem.subventionOver")}
        </Text>
      )}
      {isPercentage && shortfall && (
        <div className="flex gap-1.5 text-neutral-dark">
          <KitIcon name="InfoCircleOutline" className="mt-0.5 shrink-0" />
          <Text type="caption">
            {t(`${offerTexts}.discountPercentageOverConsumption.${shortfall}`, {
              discount: discountSubvention.percentageDiscounted,
            })}
          </Text>
        </div>
      )}
    </div>
  );
};
