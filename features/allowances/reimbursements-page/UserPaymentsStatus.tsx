/*
 * Tells the employee what keeps refunds from being paid, with one button for the bank account and
 * one for the identity check. It disappears once both are settled. While the identity is pending
 * and an account exists, the colours change to waiting, and the title can name the sum that is
 * held up.
 */
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { cn } from "../../../ui/cn";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { useUserPaymentsStatusQuery } from "./ReimbursementsPage.generated";

/**
 * This page itself, as the target of buttons that are disabled and so lead nowhere.
 */
const here = "/advantages/reimbursements";

/** What is still missing before accepted requests can be paid. */
export const UserPaymentsStatus = () => {
  const { t } = useTranslation("translation", { keyPrefix: "UserPaymentsStatus" });
  const formatMoney = useFormatMoney();
  const { data, loading, error, refetch } = useUserPaymentsStatusQuery();
  // Nothing is shown while loading, not even a loader, as for many there will be nothing to show
  // afterwards either.
  if (!data)
    return !loading && error ? <QueryError size="small" onRetry={() => refetch()} /> : null;

  const status = data.viewer?.kycStatus;
  const hasAccount = Boolean(data.viewer?.mangopayUser?.bankAccountsPagination.totalCount);
  if (status === "VALIDATED" && hasAccount) return null;

  const isIdentityPending = status === "PENDING";
  // Both parts are handed in, so the employee can only wait.
  const isAwaited = isIdentityPending && hasAccount;
  // In cents: requests of 2500 and 4000 give 6500. Without any the sum is 0, and the title falls
  // back to the general one.
  const approved = data.subventionReimbursementRequestPagination.nodes.reduce(
    (total, { reimbursementAmount }) => total + reimbursementAmount,
    0,
  );
  return (
    <section
      className={cn(
        "flex flex-col gap-4 rounded-xl p-5 md:p-6",
        isAwaited ? "bg-warning-lighter" : "bg-primary-lightest",
      )}
    >
      <div>
        <Text type="heading-4" as="h2">
          {isAwaited && approved
            ? t("valid.title", { amount: formatMoney(approved) })
            : t("invalid.title")}
        </Text>
        <Text className="mt-1">
          <Translation i18nKey="translation:UserPaymentsStatus.invalid.text" />
        </Text>
      </div>
      <div className="flex flex-col gap-2 lg:flex-row">
        <ButtonLink
          to={hasAccount ? here : "/account/bank-account"}
          disabled={hasAccount}
          color="black"
          iconRight={hasAccount ? "CheckCircleOutline" : "ArrowRightOutline"}
        >
          {t(hasAccount ? "ibanValid" : "ibanInvalid")}
        </ButtonLink>
        <ButtonLink
          to={isIdentityPending ? here : "/account/bank-account"}
          disabled={isIdentityPending}
          color="black"
          iconRight={isIdentityPending ? "ClockOutline" : "ArrowRightOutline"}
        >
          {t(isIdentityPending ? "kycCta.pending" : "kycCta.toBeCompleted")}
        </ButtonLink>
      </div>
    </section>
  );
};
