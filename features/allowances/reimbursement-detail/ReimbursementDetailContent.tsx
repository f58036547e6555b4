/*
 * Shows one reimbursement request from its merchant and date, through status, proofs and amounts,
 * down to the single facts, and lets the person withdraw it while it waits for approval. What it
 * shows comes from the fragment that the parent passes in. Once the cancel mutation has succeeded
 * or failed, the lists and details are refreshed; no status is changed locally, so a new one
 * arrives through the props.
 */
import { useApolloClient } from "@apollo/client/react";
import { Link } from "@tanstack/react-router";
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { Button } from "../../../ui/controls/Button";
import { Divider } from "../../../ui/controls/Divider";
import { OverlayTitle } from "../../../ui/overlays/OverlayTitle";
import { Text } from "../../../ui/text/Text";
import { subventionIconUrl } from "../allowance-detail/subventionIconUrl";
import { ReimbursementDetailAmounts } from "../reimbursement-proofs/ReimbursementDetailAmounts";
import { ReimbursementDetailProofs } from "../reimbursement-proofs/ReimbursementDetailProofs";
import { ReimbursementLegend } from "../reimbursement-proofs/ReimbursementLegend";
import {
  useCancelReimbursementMutation,
  type ReimbursementDetailFragment,
} from "./ReimbursementDetail.generated";
import { ReimbursementDetailStatus } from "./ReimbursementDetailStatus";
import { refreshReimbursements } from "./refreshReimbursements";

/**
 * The divider belongs to the fact itself, so an optional one such as the description takes its
 * line along when it is left out.
 */
const Fact = ({ legend, children }: { legend: string; children: ReactNode }) => (
  <section>
    <ReimbursementLegend className="mb-1">{legend}</ReimbursementLegend>
    {children}
    <Divider top={4} bottom={0} />
  </section>
);

interface ReimbursementDetailContentProps {
  reimbursement: ReimbursementDetailFragment;
  onClose: () => void;
}

export const ReimbursementDetailContent = ({
  reimbursement,
  onClose,
}: ReimbursementDetailContentProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "ReimbursementDetail" });
  const { t: errors } = useTranslation("errors");
  const client = useApolloClient();
  const attempt = useAttempt();
  const [cancel, { loading }] = useCancelReimbursementMutation();
  const { id, customMerchant, subvention, proofs, description, status } = reimbursement;
  // Both must differ from zero for the amounts to show: a total of 5000 cents with 0 to pay back
  // hides the whole row, not just the zero.
  const { totalAmount, reimbursementAmount } = reimbursement;

  // A refused cancellation is caught here and told by its own toast, so it doesn't reach the
  // surrounding attempt. The drawer closes only after a success; after a failure it stays open,
  // where the refreshed status can appear.
  const withdraw = async () => {
    try {
      await cancel({ variables: { id } });
    } catch (error) {
      // Serves twice, as the key of the handler below and as the end of the translation key, so
      // that the two can't drift apart.
      const code = "subvention-reimbursement-request/already-processed";
      // Only a request that was already processed has a message of its own here. Other errors get
      // the general one.
      matchApiError(error, {
        [code]: () => toast.error(errors(`api.${code}`)),
        default: () => toast.error(errors("default")),
      });
      // It may have been decided or withdrawn elsewhere meanwhile.
      refreshReimbursements(client);
      // Without this return, the success toast would follow the error toast and the drawer would
      // close.
      return;
    }
    // Started but not awaited, since refreshReimbursements returns nothing to wait for. The toast
    // and the closing follow at once, whatever the network does.
    refreshReimbursements(client);
    toast.success(t("canceled"));
    onClose();
  };

  return (
    <div className="flex flex-col gap-5 px-4 pt-6 pb-8 md:px-6">
      <header className="flex items-center gap-3 pr-10">
        <img
          src={subventionIconUrl(subvention)}
          alt="icon"
          className="size-12 shrink-0 object-contain"
        />
        <div className="min-w-0">
          <OverlayTitle bold className="wrap-anywhere">
            {customMerchant}
          </OverlayTitle>
          <Text semibold className="text-neutral-medium">
            {t("mainDate")} {formatDate(reimbursement.createdAt, "L")}
          </Text>
        </div>
      </header>
      <ReimbursementDetailStatus reimbursement={reimbursement} />
      {proofs && <ReimbursementDetailProofs id={id} proofs={proofs.nodes} />}
      {totalAmount !== 0 && reimbursementAmount !== 0 && (
        <ReimbursementDetailAmounts
          totalAmount={totalAmount}
          reimbursementAmount={reimbursementAmount}
        />
      )}
      <Fact legend={t("merchant")}>
        <Text semibold className="wrap-anywhere">
          {customMerchant}
        </Text>
      </Fact>
      <Fact legend={t("subvention")}>
        <Link
          to="/advantages"
          search={{ subventionId: subvention?.id, drawerName: "detail" }}
          className="font-semibold text-primary-dark underline-offset-2 hover:underline"
        >
          {subvention?.name}
        </Link>
      </Fact>
      {description && (
        <Fact legend={t("description")}>
          <Text semibold className="wrap-anywhere whitespace-pre-line">
            {description}
          </Text>
        </Fact>
      )}
      {status === "WAITING_FOR_APPROVAL" && (
        <Button
          fluid
          variant="stroke"
          color="danger"
          loading={loading}
          onClick={() => void attempt(withdraw)}
        >
          {t("cancelCta")}
        </Button>
      )}
    </div>
  );
};
