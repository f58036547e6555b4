/*
 * Shows the wallet's balance as a share of the budget not yet consumed, as a number and on a
 * gauge. The colour and the warning sign follow hasEnoughFundForCurrentSubs and not the
 * percentage. Without a budget a dash stands in for all of it.
 */
import { useTranslation } from "react-i18next";
import { KitIcon } from "../../../ui/icons/KitIcon";
import type { SubventionBudgetSummary } from "../budget-simulator/useSubventionBudget";
import { Figure } from "./Figure";
import { Percent } from "./Percent";
import { ProvisionGauge } from "./ProvisionGauge";
import { useComputePercentAndProgress } from "./useComputePercentAndProgress";

type ProvisionProps = Pick<
  SubventionBudgetSummary,
  "balance" | "budgetConsumed" | "budgetTotal" | "hasEnoughFundForCurrentSubs"
>;

/** How much of what can still be spent the wallet holds. */
export const Provision = ({
  balance,
  budgetTotal,
  budgetConsumed,
  hasEnoughFundForCurrentSubs: isEnough,
}: ProvisionProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionWallet.provision" });
  // A balance of 50 with 200 of 300 consumed is 50 of 100, so 50 %. Once everything is consumed
  // the divisor is 0 and the share is 0.
  const { percent } = useComputePercentAndProgress(balance, budgetTotal - budgetConsumed);
  // A balance above the remaining budget gives more than 100 and a negative one less than 0. The
  // gauge turns its needle by 1.8 degrees per percent, so values outside the range would swing it
  // off the half dial.
  const shown = Math.min(Math.max(percent, 0), 100);
  return (
    <Figure label={t("title")} tooltip={t("tooltip")}>
      {budgetTotal > 0 ? (
        <>
          <Percent value={shown} />
          <ProvisionGauge percent={shown} color={isEnough ? "#02B6A9" : "#FD7A02"} />
          {!isEnough && (
            <span className="grid size-7 place-items-center rounded-full bg-[#FD7A02] text-neutral-darkest">
              <KitIcon name="WarningTriangleOutline" label={t("low")} />
            </span>
          )}
        </>
      ) : (
        "-"
      )}
    </Figure>
  );
};
