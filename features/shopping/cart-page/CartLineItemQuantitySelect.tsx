import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { asOwnChange } from "../../../core/graphql/ownChanges";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import { quantityOptions } from "./quantityOptions";

interface CartLineItemQuantitySelectProps {
  name: string;
  quantity: number;
  isSoldOut: boolean;
  /** How many may be chosen. */
  totalProductQuantity: number;
  disabled: boolean;
  /** Settles when the cart holds the quantity, or was left as it is. */
  onChange: (quantity: number) => Promise<unknown>;
}

export const CartLineItemQuantitySelect = ({
  name,
  quantity,
  isSoldOut,
  totalProductQuantity,
  disabled,
  onChange,
}: CartLineItemQuantitySelectProps) => {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState<number>();
  const wanted = useRef<number>(undefined);
  const shown = isSoldOut ? 0 : (chosen ?? quantity);

  // Arrow keys run through the quantities: while one is sent, only the last of them waits.
  const choose = async (next: number) => {
    const isSending = wanted.current !== undefined;
    wanted.current = next;
    setChosen(next);
    if (isSending) return;
    for (let sent: number | undefined; wanted.current !== sent;) {
      sent = wanted.current;
      // One after the other, so that the last one holds.
      await onChange(sent);
    }
    wanted.current = undefined;
    setChosen(undefined);
  };

  return (
    <NativeSelect
      aria-label={`${t("CartLineItemQuantitySelect.quantity")} – ${name}`}
      title={t("CartLineItemQuantitySelect.quantity")}
      className="w-20 flex-none"
      options={quantityOptions(isSoldOut ? 0 : totalProductQuantity, shown)}
      value={String(shown)}
      disabled={isSoldOut || disabled}
      onChange={(event) => void asOwnChange(choose(Number(event.target.value)))}
    />
  );
};
