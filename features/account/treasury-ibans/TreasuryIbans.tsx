/*
 * Lists the accounts it is given, or an empty state when there are none, and offers a button that
 * opens the dialog for adding one. It keeps no copy of the list: a new account arrives through the
 * ibans prop once useAddIban has changed the cache. The only state here is whether the dialog is
 * open, which the button sets and the dialog clears.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { Text } from "../../../ui/text/Text";
import { IbanCard } from "./IbanCard";
import type { IbanCardFragment } from "./TreasuryIBANs.generated";
import { UserIbanCreateDialog } from "./UserIbanCreateDialog";

/** The accounts on which the company's treasury can pay a person. */
export const TreasuryIbans = ({ ibans }: { ibans: readonly IbanCardFragment[] }) => {
  const { t } = useTranslation("treasury");
  const [isAdding, setIsAdding] = useState(false);
  // One element for both branches below, of which only one is rendered at a time: beside the
  // heading, or as the action of the empty state.
  const userIbanCreateButton = (
    <Button iconLeft="PlusOutline" onClick={() => setIsAdding(true)}>
      {t("components.userIbanCreateButton.label")}
    </Button>
  );
  return (
    <>
      {ibans.length ? (
        <section className="flex flex-col gap-4">
          <div className="flex flex-wrap items-center justify-between gap-3">
            <Text type="heading-3" as="h2" semibold>
              {t("routes.bankAccount.title")}
            </Text>
            {userIbanCreateButton}
          </div>
          <ul className="flex flex-col gap-3">
            {ibans.map((iban) => (
              <IbanCard key={iban.id} iban={iban} />
            ))}
          </ul>
        </section>
      ) : (
        <EmptyState
          className="py-8"
          title={t("routes.bankAccount.empty.title")}
          message={t("routes.bankAccount.empty.description")}
          action={userIbanCreateButton}
        />
      )}
      {/* Outside both: the first account shows while it is sent, and may still be refused. */}
      <UserIbanCreateDialog opened={isAdding} onOpenChange={setIsAdding} />
    </>
  );
};
