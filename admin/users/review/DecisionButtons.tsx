/*
 * Pairs two icon buttons for a quick decision, with their order, size and labels left to the
 * caller.
 */
import { IconButton } from "../../../ui/controls/IconButton";

interface DecisionButtonsProps {
  acceptLabel: string;
  rejectLabel: string;
  onAccept: () => void;
  onReject: () => void;
  /**
   * Swaps the order on screen and in the markup, and with it the tab order.
   */
  rejectFirst?: boolean;
  size?: "small" | "medium";
  /**
   * Shown on the accept button; the reject button is just disabled meanwhile, so a second decision
   * cannot be started from here.
   */
  loading?: boolean;
  /** Another decision is under way. */
  disabled?: boolean;
}

/** Accepts or rejects what waits, in little room. */
export const DecisionButtons = ({
  acceptLabel,
  rejectLabel,
  onAccept,
  onReject,
  rejectFirst = false,
  size = "small",
  loading = false,
  disabled = false,
}: DecisionButtonsProps) => {
  // Built once and placed before or after the reject button, so that both orders share one
  // definition.
  const accept = (
    <IconButton
      icon="CheckOutline"
      label={acceptLabel}
      variant="plain"
      color="success"
      size={size}
      loading={loading}
      disabled={disabled}
      onClick={onAccept}
    />
  );
  return (
    <span className="flex gap-2">
      {!rejectFirst && accept}
      <IconButton
        icon="CrossOutline"
        label={rejectLabel}
        variant="plain"
        color="danger"
        size={size}
        disabled={disabled || loading}
        onClick={onReject}
      />
      {rejectFirst && accept}
    </span>
  );
};
