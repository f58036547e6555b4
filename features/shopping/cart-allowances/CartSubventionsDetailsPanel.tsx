import { useState } from "react";
import { useTranslation } from "react-i18next";
import { asOwnChange } from "../../../core/graphql/ownChanges";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { useUnsaved } from "../../../core/session/unsaved";
import { Button } from "../../../ui/controls/Button";
import { Alert } from "../../../ui/feedback/Alert";
import { OverlayTitle } from "../../../ui/overlays/OverlayTitle";
import { takeFocus } from "../../../ui/takeFocus";
import {
  useCartDisableSingleSubventionMutation,
  useCartEnableSingleSubventionMutation,
} from "./CartAllowances.generated";
import { changedFunds } from "./changedFunds";
import { FundChoice } from "./FundChoice";
import type { FundedCart } from "./fundedCart";

interface CartSubventionsDetailsPanelProps {
  cart: FundedCart;
  onGoBack: () => void;
}

/** Chooses the allowances that may pay. Nothing changes before the choice is confirmed. */
export const CartSubventionsDetailsPanel = ({
  cart,
  onGoBack,
}: CartSubventionsDetailsPanelProps) => {
  const { t } = useTranslation();
  const attempt = useAttempt();
  const [enableFund] = useCartEnableSingleSubventionMutation();
  const [disableFund] = useCartDisableSingleSubventionMutation();
  const { edges } = cart.subventionsPagination;
  const [selectedIds, setSelectedIds] = useState(() =>
    edges.filter(({ isEnabled }) => isEnabled).map(({ node }) => node.id),
  );
  const [hasChosen, setHasChosen] = useState(false);
  const [isConfirming, setIsConfirming] = useState(false);
  const changes = changedFunds(edges, selectedIds);
  useUnsaved(changes.length > 0 && !isConfirming);

  const toggle = (id: string) => {
    setHasChosen(true);
    setSelectedIds((ids) => (ids.includes(id) ? ids.filter((it) => it !== id) : [...ids, id]));
  };
  const confirm = async () => {
    setIsConfirming(true);
    try {
      // One after the other: each answer has the whole cart's amounts, and the last must be right.
      for (const { subventionId, enable } of changes)
        await (enable ? enableFund : disableFund)({
          variables: { cartId: cart.id, input: { subventionId } },
        });
      onGoBack();
    } catch {
      // The button stays: pressed again, it goes on with what is left to change.
      toast.error(t("errors:default"));
    }
    setIsConfirming(false);
  };

  return (
    <div className="flex min-h-full flex-col">
      <div className="flex flex-1 flex-col gap-4 pb-6">
        <Button
          // The button that led here has gone.
          ref={takeFocus}
          variant="ghost"
          color="neutral"
          iconLeft="ChevronLeftOutline"
          className="-ml-3 self-start"
          onClick={onGoBack}
        >
          {t("common:buttons.back")}
        </Button>
        <OverlayTitle>{t("CartSubventionsDetailsPanel.title")}</OverlayTitle>
        <Alert color="warning">{t("CartSubventionsDetailsPanel.info")}</Alert>
        <ul className="divide-y divide-neutral-lighter">
          {edges.map((edge) => (
            <FundChoice
              key={edge.node.id}
              edge={edge}
              checked={selectedIds.includes(edge.node.id)}
              onToggle={() => toggle(edge.node.id)}
            />
          ))}
        </ul>
      </div>
      <div className="sticky bottom-0 -mx-6 border-t border-neutral-lighter bg-white px-6 py-4">
        <Button
          fluid
          disabled={!hasChosen}
          loading={isConfirming}
          onClick={() => void asOwnChange(attempt(confirm))}
        >
          {t("CartSubventionsDetailsPanel.confirm")}
        </Button>
      </div>
    </div>
  );
};
