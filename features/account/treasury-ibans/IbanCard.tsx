/*
 * Renders one account as a list item, so it belongs inside a list such as the one in
 * TreasuryIbans. The IBAN is grouped for reading only; the stored text is untouched.
 */
import { Text } from "../../../ui/text/Text";
import { formatIbanForDisplay } from "./formatIbanForDisplay";
import type { IbanCardFragment } from "./TreasuryIBANs.generated";

/**
 * A null or empty label leaves out the second line.
 */
export const IbanCard = ({ iban: { ownerName, label, iban } }: { iban: IbanCardFragment }) => (
  <li
    data-hj-suppress
    className="flex flex-wrap items-center justify-between gap-x-6 gap-y-2 rounded-xl border border-neutral-lighter bg-white p-4"
  >
    <div className="min-w-0 wrap-anywhere">
      <Text semibold>{ownerName}</Text>
      {label && (
        <Text type="note" className="text-neutral-medium">
          {label}
        </Text>
      )}
    </div>
    <Text className="tabular-nums wrap-anywhere">{formatIbanForDisplay(iban)}</Text>
  </li>
);
