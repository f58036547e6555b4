/*
 * Shows a running estimate beside the allowance funnel: number of grantees, amount for each, total
 * cost, and whether the wallet covers it. The allowance comes from the shared funnel state, the
 * amounts being typed come in as props, and the budget hook answers with the wallet's side. From
 * the verdict the user can open the dialog for adding funds, and closing it asks for the budget
 * again.
 */
import { useState, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Text } from "../../../ui/text/Text";
import { countGrantees } from "../allowances-list/countGrantees";
import { useSubventionFunnelState } from "../funnel-state/subventionFunnelStateContext";
import { AddFundsDialog } from "./AddFundsDialog";
import { FundingVerdict } from "./FundingVerdict";
import { useSubventionBudget } from "./useSubventionBudget";

/**
 * One term and its value in the description list. The detail may be false, so callers can write a
 * condition in place; it then renders nothing.
 */
const Line = ({
  label,
  detail,
  children,
}: {
  label: string;
  detail?: string | false;
  children: ReactNode;
}) => (
  <div className="flex items-baseline justify-between gap-4">
    <dt>
      <Text as="span" className="block">
        {label}
      </Text>
      {detail && (
        <Text type="note" as="span" className="block">
          {detail}
        </Text>
      )}
    </dt>
    <dd className="text-large font-bold whitespace-nowrap tabular-nums">{children}</dd>
  </div>
);

interface SubventionBudgetSimulatorProps {
  /** In cents. */
  granteeAmountValue?: number;
  /** In cents, where it doesn't follow from the number of grantees. */
  totalAmount?: number | undefined;
}

/** What the allowance in the making would cost, and whether the wallet can bear it. */
export const SubventionBudgetSimulator = ({
  granteeAmountValue = 0,
  totalAmount,
}: SubventionBudgetSimulatorProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionBudgetSimulator" });
  // Needed for number formatting only, as the formatter for the head count has to follow the
  // interface language.
  const { language } = useTranslation().i18n;
  const formatMoney = useFormatMoney();
  const {
    state: { subvention },
  } = useSubventionFunnelState();
  const [isAdding, setIsAdding] = useState(false);
  // 0 while the allowance isn't there or has no counts, which makes the estimate 0 as well.
  const grantees = countGrantees(subvention?.granteesCount);
  // 5000 cents for each of 30 grantees makes 150000 cents.
  const amount = granteeAmountValue * grantees;
  // The hook gets the product of amount and grantees; a total passed in as a prop isn't handed to
  // it.
  const budget = useSubventionBudget({ subvention, amount });
  // A given total wins even when it is 0; the product stands in only where none is given.
  const total = totalAmount ?? amount;
  // The type decides the wording. A fixed price leaves out the line for the amount per grantee,
  // and a percentage discount has labels of its own for that line and the total.
  const type = subvention?.type;
  const isPercentage = type === "DISCOUNT_PERCENTAGE";
  // 0 means that nothing has been entered yet, so dots appear instead of a price of zero.
  const show = (cents: number) => (cents ? formatMoney(cents) : "...");

  // Runs on each closing of the dialog, whether or not money was sent. A failed refetch is caught
  // here so that it doesn't end as an unhandled rejection.
  const stopAdding = () => {
    setIsAdding(false);
    // A transfer may have arrived meanwhile.
    void budget.refetch().catch(() => {});
  };

  return (
    <aside
      aria-label={t("title")}
      className="self-start overflow-hidden rounded-xl bg-primary text-on-primary lg:sticky lg:top-24"
    >
      {budget.loading ? (
        <div className="grid min-h-60 place-items-center">
          <Loader type="light" />
        </div>
      ) : (
        <>
          <div className="flex flex-col gap-5 p-5">
            <Text type="heading-4" as="h3">
              {t("title")}
            </Text>
            <dl className="flex flex-col gap-4">
              <Line label={t("grantees")}>
                {grantees ? new Intl.NumberFormat(language).format(grantees) : "..."}
              </Line>
              {type !== "FIXED_PRICE" && (
                <Line
                  label={t(isPercentage ? "amountByGranteeDiscountPercentage" : "amountByGrantee")}
                  detail={!isPercentage && t("amountByGranteeSubtitle")}
                >
                  {show(granteeAmountValue)}
                </Line>
              )}
              <div aria-hidden className="h-px bg-current opacity-25" />
              <Line
                label={t(isPercentage ? "totalAmountDiscountPercentage" : "totalAmount")}
                detail={isPercentage && t("totalAmountDiscountPercentageSubtitle")}
              >
                {show(total)}
              </Line>
            </dl>
          </div>
          {budget.error ? (
            <div className="bg-white">
              <QueryError size="small" onRetry={budget.refetch} />
            </div>
          ) : (
            <FundingVerdict
              isShown={budget.amountValue > 0}
              recommendedFund={budget.recommendedFund}
              onAddFunds={() => setIsAdding(true)}
            />
          )}
        </>
      )}
      <AddFundsDialog
        opened={isAdding}
        onClose={stopAdding}
        recommendedFund={budget.recommendedFund}
        totalSubventionBudget={total}
      />
    </aside>
  );
};
