/*
 * Tells whether the wallet can bear the allowance and offers to add money in either case. The
 * panel stays in the page and folds its grid row between no height and full height, so that it can
 * be animated and its status role can announce changes. While folded it is inert, as its buttons
 * could otherwise still be reached by keyboard.
 */
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { cn } from "../../../ui/cn";
import { Button } from "../../../ui/controls/Button";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";

interface FundingVerdictProps {
  /** There is an amount to judge. */
  isShown: boolean;
  /** In cents; nothing for a wallet that holds enough. */
  recommendedFund: number | undefined;
  /**
   * Called from both outcomes: by the link when the wallet holds enough, and by the button when it
   * doesn't.
   */
  onAddFunds: () => void;
}

/** Whether the company's wallet holds enough, unfolding once there is something to say. */
export const FundingVerdict = ({ isShown, recommendedFund, onAddFunds }: FundingVerdictProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionBudgetSimulator" });
  const formatMoney = useFormatMoney();
  // Only undefined means enough. A recommended amount of 0 would still take the error branch, so
  // the owner has to leave the value out when nothing is missing. The check also lets the branch
  // below format the amount without testing it again.
  const isEnough = recommendedFund === undefined;
  return (
    <div
      inert={!isShown}
      className={cn(
        "grid transition-[grid-template-rows,opacity] duration-200 ease-linear motion-reduce:transition-none",
        isShown ? "grid-rows-[1fr]" : "grid-rows-[0fr] opacity-0",
      )}
    >
      <div role="status" className="min-h-0 overflow-hidden">
        <div
          className={cn(
            "flex flex-col items-start gap-3 p-5",
            isEnough ? "bg-[rgb(0_0_0_/_0.15)]" : "bg-error text-white",
          )}
        >
          <Text bold>{t(isEnough ? "fundValidated" : "fundInvalid")}</Text>
          {isEnough ? (
            <button
              type="button"
              onClick={onAddFunds}
              className="flex min-h-6 cursor-pointer items-center gap-2 text-body underline underline-offset-2"
            >
              {t("addFundAnyway")}
              <KitIcon name="ArrowRightOutline" size={16} />
            </button>
          ) : (
            <>
              <Tooltip
                placement="left"
                title={t("tooltip.title", { price: formatMoney(recommendedFund) })}
                label={t("tooltip.content")}
                className="text-body underline underline-offset-2"
              >
                {t("knowMore")}
              </Tooltip>
              <Button fluid color="inverse" onClick={onAddFunds}>
                {t("addFund")}
              </Button>
            </>
          )}
        </div>
      </div>
    </div>
  );
};
