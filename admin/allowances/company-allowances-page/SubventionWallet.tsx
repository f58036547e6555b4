/*
 * Shows the wallet's balance and provision in a card and opens two dialogs from it, one with the
 * incoming transfers and one for crediting. Both figures come from a single budget result. One
 * state value names the open dialog, so the two can't be open together. Both close through the
 * same function, which also refetches the budget, so the card catches up with what happened
 * meanwhile.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Button } from "../../../ui/controls/Button";
import { IconButton } from "../../../ui/controls/IconButton";
import { Dialog } from "../../../ui/overlays/Dialog";
import { useSubventionBudget } from "../budget-simulator/useSubventionBudget";
import { creditingTitle } from "../company-wallet-crediting/creditingTitle";
import { SubventionWalletCrediting } from "../company-wallet-crediting/SubventionWalletCrediting";
import { Balance } from "./Balance";
import { Figure } from "./Figure";
import { OverviewCard } from "./OverviewCard";
import { Provision } from "./Provision";
import { SubventionWalletTransfersList } from "./SubventionWalletTransfersList";

/** What pays for the allowances: how much it holds, what came in, and how to add to it. */
export const SubventionWallet = () => {
  const { t } = useTranslation("translation");
  const { features } = useSelectedCompany();
  const budget = useSubventionBudget();
  // Undefined means that no dialog is open.
  const [opened, setOpened] = useState<"crediting" | "transfers">();
  // Both dialogs use this as onOpenChange and it ignores the value passed, because opening is done
  // by the buttons that set the state. The crediting form receives it too, so that it can close
  // its own dialog.
  const close = () => {
    // The state is cleared first and the refetch isn't awaited, so the dialog closes at once. The
    // empty catch keeps a failed refetch from becoming an unhandled rejection.
    setOpened(undefined);
    // A transfer may have arrived meanwhile.
    void budget.refetch().catch(() => {});
  };

  // The dialogs stand beside OverviewCard, not in it: the card swaps its content for a loader or
  // an error, and a dialog inside would be unmounted along with it.
  return (
    <>
      <OverviewCard
        loading={budget.loading}
        error={budget.error}
        onRetry={budget.refetch}
        figures={[
          <Figure
            key="balance"
            label={t("SubventionWallet.wallet.title")}
            tooltip={t("SubventionWallet.wallet.tooltip")}
          >
            <span className="flex items-center gap-x-1 text-xl whitespace-nowrap sm:gap-x-2 sm:text-2xl 2xl:text-[1.75rem]">
              <Balance amount={budget.balance} />
              <IconButton
                icon="EyeOnOutline"
                variant="plain"
                size="small"
                label={t("SubventionWalletTransfersList.title")}
                onClick={() => setOpened("transfers")}
              />
            </span>
          </Figure>,
          <Provision key="provision" {...budget} />,
        ]}
      >
        <Button fluid variant="stroke" onClick={() => setOpened("crediting")}>
          {t("SubventionWallet.creditWallet")}
        </Button>
      </OverviewCard>
      <Dialog
        opened={opened === "transfers"}
        onOpenChange={close}
        title={t("SubventionWalletTransfersList.title")}
        description={t("SubventionWalletTransfersList.description")}
        descriptionHidden
        className="md:max-w-3xl"
      >
        <SubventionWalletTransfersList />
      </Dialog>
      <Dialog
        opened={opened === "crediting"}
        onOpenChange={close}
        title={t(creditingTitle(features))}
        description={t("dashboard.wallet.card.description")}
        descriptionHidden
      >
        <SubventionWalletCrediting onCloseModal={close} />
      </Dialog>
    </>
  );
};
