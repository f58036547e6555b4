/*
 * Shows one amount under its legend and, when the caller passes onEdit, a button that opens a
 * dialog to correct it. The amount stays the caller's: a save hands the new value to onEdit, and
 * the text changes only when a new amount comes in as a prop. The only state kept here is whether
 * the dialog is open.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { cn } from "../../../ui/cn";
import { IconButton } from "../../../ui/controls/IconButton";
import { Text } from "../../../ui/text/Text";
import {
  ReimbursementDetailAmountModal,
  type AmountBounds,
} from "./ReimbursementDetailAmountModal";
import { ReimbursementLegend } from "./ReimbursementLegend";

interface ReimbursementDetailAmountProps extends AmountBounds {
  /**
   * Also part of the translation keys: "total" gives "totalAmount" for the legend and
   * "totalModal.title" for the button.
   */
  type: "reimbursement" | "total";
  /**
   * The current value in cents, which may differ from askedAmount after a correction.
   */
  amount: number;
  /** What the person had indicated. */
  askedAmount: number;
  /** Makes the amount editable; gets the new one, in cents. */
  onEdit?: ((amount: number) => void) | undefined;
  className?: string;
  amountClassName?: string;
}

/**
 * The limits have no effect on what is shown here: the rest props gather them and pass them on to
 * the dialog.
 */
export const ReimbursementDetailAmount = ({
  type,
  amount,
  askedAmount,
  onEdit,
  className,
  amountClassName,
  ...bounds
}: ReimbursementDetailAmountProps) => {
  const { t } = useTranslation("translation");
  const formatMoney = useFormatMoney();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <div className={cn("min-w-0", className)}>
      <ReimbursementLegend>{t(`ReimbursementDetailAmount.${type}Amount`)}</ReimbursementLegend>
      <div className="mt-1 flex items-center gap-1">
        <Text type="heading-3" as="p" bold className={amountClassName}>
          {formatMoney(amount)}
        </Text>
        {onEdit && (
          <>
            <IconButton
              icon="EditOutline"
              size="small"
              label={t(`ReimbursementDetailAmount.${type}Modal.title`)}
              onClick={() => setIsOpen(true)}
            />
            <ReimbursementDetailAmountModal
              {...bounds}
              type={type}
              amount={amount}
              askedAmount={askedAmount}
              isOpen={isOpen}
              onClose={() => setIsOpen(false)}
              onSave={onEdit}
            />
          </>
        )}
      </div>
    </div>
  );
};
