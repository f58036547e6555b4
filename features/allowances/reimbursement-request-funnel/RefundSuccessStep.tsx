/*
 * Closes the funnel once a request is sent: it confirms the sending, shows where the refund will
 * go or what still stands in the way, and offers to start again or to close. The part about the
 * bank account runs its own query, so it loads, fails and retries by itself while the rest of the
 * step is already there. Starting again goes through the funnel's reducer by way of `dispatch`;
 * closing is left to the caller.
 */
import { Link } from "@tanstack/react-router";
import type { Dispatch } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { KitIcon, type KitIconName } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import type { ReimbursementFunnelAction } from "./reimbursementFunnelReducer";
import { useUserReimbursementCapacityQuery } from "./ReimbursementRequestFunnel.generated";
import { StepTitle } from "./StepTitle";

const Tile = ({ icon }: { icon: KitIconName }) => (
  <span className="grid size-12 shrink-0 place-items-center rounded-lg bg-neutral-lighter">
    <KitIcon name={icon} size={24} />
  </span>
);

const card = "flex w-full items-center gap-3 rounded-xl border border-neutral-light p-4 text-left";

/** Where the money will go, or what is missing for it. */
const Destination = () => {
  const { t } = useTranslation("translation", { keyPrefix: "RefundSuccessStep" });
  // Cached data show at once and the network is asked all the same, so an account or a status that
  // has changed since the cache was filled still gets here.
  const { data, error, refetch } = useUserReimbursementCapacityQuery({
    fetchPolicy: "cache-and-network",
  });
  // The error counts only without data. With neither of them the query is still under way.
  if (!data)
    return error ? <QueryError size="small" onRetry={() => refetch()} /> : <Loader size="medium" />;
  const isConfirmed = data?.viewer?.kycStatus === "VALIDATED";
  // Only the first account is looked at. It is undefined both without a payment user and with an
  // empty list, and either way the link further down takes over.
  const account = data?.viewer?.mangopayUser?.bankAccountsPagination.nodes[0];

  if (isConfirmed && account)
    return (
      <>
        <Text>{t("text")}</Text>
        <div className={card}>
          <Tile icon="BankOutline" />
          <div className="min-w-0 flex-1">
            <Text semibold className="truncate">
              {account.ownerName}
            </Text>
            <Text className="truncate text-neutral-medium">{account.IBAN}</Text>
            <Link
              to="/account/bank-account"
              className="text-note text-neutral-medium underline underline-offset-2"
            >
              {t("ibanCta")}
            </Link>
          </div>
        </div>
      </>
    );
  // Identity comes before the account: who isn't validated is asked for that even if an account
  // exists. When `isConfirmed` is true here, the account is what is missing, because having both
  // has already returned above.
  return (
    <>
      <Text>{t(isConfirmed ? "noAccount" : "noValidatedUser")}</Text>
      <Link to="/account/bank-account" className={`${card} hover:border-primary-dark`}>
        <Tile icon="PlusOutline" />
        <span className="min-w-0">
          <Text as="span" semibold className="block">
            {t(isConfirmed ? "addAccount" : "validateUser")}
          </Text>
          {isConfirmed && (
            <Text as="span" className="text-neutral-medium">
              {t("addAccountSubtitle")}
            </Text>
          )}
        </span>
      </Link>
    </>
  );
};

interface RefundSuccessStepProps {
  dispatch: Dispatch<ReimbursementFunnelAction>;
  onClose: () => void;
}

/**
 * RESET empties the form and the files and goes to the choice of an allowance, so nothing of the
 * request just sent gets into the next one.
 */
export const RefundSuccessStep = ({ dispatch, onClose }: RefundSuccessStepProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "RefundSuccessStep" });
  return (
    <div className="flex flex-col items-center gap-5 pt-8 text-center">
      <KitIcon name="CheckCircleOutline" size={80} className="text-primary-dark" />
      <StepTitle className="pr-0 text-primary-dark">{t("title")}</StepTitle>
      <Destination />
      <div className="flex items-center gap-4 rounded-xl bg-warning-lighter p-4 text-left">
        <KitIcon name="WarningTriangleOutline" size={48} className="shrink-0 text-yellow" />
        <Text>{t("info")}</Text>
      </div>
      <div className="grid w-full gap-3 md:grid-cols-2">
        <Button fluid onClick={() => dispatch({ type: "RESET" })} className="md:order-last">
          {t("newFunnel")}
        </Button>
        <Button fluid variant="stroke" onClick={onClose}>
          {t("close")}
        </Button>
      </div>
    </div>
  );
};
