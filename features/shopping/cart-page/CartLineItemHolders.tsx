/*
 * Offers a button on a cart line that opens a dialog for the ticket holders' names and birthdates.
 * The dialog starts from what the line already holds, and hands its entries to `onSubmit`, whose
 * answer decides whether it closes.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { formatIsoDate } from "../../../core/dates/dates";
import type { CartItemBeneficiaryInput } from "../../../core/graphql/types.generated";
import { TicketHoldersDialog } from "../../catalog/ticket-holders/TicketHoldersDialog";
import type { CartLine } from "./lineStock";

interface CartLineItemHoldersProps {
  line: CartLine;
  disabled: boolean;
  /** False when it failed: what was typed then stays. */
  onSubmit: (holders: CartItemBeneficiaryInput[]) => Promise<boolean>;
}

/** Opens the names on a line's tickets. */
export const CartLineItemHolders = ({ line, disabled, onSubmit }: CartLineItemHoldersProps) => {
  const { t } = useTranslation();
  // The dialog is mounted only while this is true, so each opening starts afresh from the line's
  // current data and drops what was typed but not saved.
  const [isOpen, setIsOpen] = useState(false);
  // A missing requirement counts as not required, and missing holder data becomes an empty string
  // for the form.
  const { name, metadata: needs } = line.productVariant.product;
  // The same text on each line, so the `aria-label` adds the product name to tell the buttons
  // apart.
  const label = t("campaignDetails.offers.offer.namedTicket.edit");
  return (
    <>
      <button
        type="button"
        className="min-h-6 font-semibold text-primary-dark underline underline-offset-2"
        aria-label={`${label} – ${name}`}
        disabled={disabled}
        onClick={() => setIsOpen(true)}
      >
        {label}
      </button>
      {isOpen && (
        <TicketHoldersDialog
          opened
          quantity={line.quantity}
          requiredFields={{
            firstName: needs?.beneficiaryFirstNameRequired ?? false,
            lastName: needs?.beneficiaryLastNameRequired ?? false,
            birthdate: needs?.beneficiaryBirthdateRequired ?? false,
          }}
          defaultValues={(line.metadata?.beneficiaries ?? []).map((holder) => ({
            firstName: holder.firstName ?? "",
            lastName: holder.lastName ?? "",
            birthdate: holder.birthdate ? formatIsoDate(holder.birthdate) : "",
          }))}
          onClose={() => setIsOpen(false)}
          onSubmit={async (holders) => {
            // Waits for the result before closing; on false the dialog stays mounted and keeps its
            // entries.
            if (await onSubmit(holders)) setIsOpen(false);
          }}
        />
      )}
    </>
  );
};
