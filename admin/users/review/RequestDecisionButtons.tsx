/*
 * Offers whichever of the two decisions the caller allows, as full-size buttons. Which ones are
 * open also tells whether a decision was taken before, and that sets the colours. Both buttons
 * share the same `loading` and `disabled` flags.
 */
import { Button } from "../../../ui/controls/Button";

export interface RequestDecisionButtonsProps {
  texts: Record<"approve" | "reject", string>;
  canApprove: boolean;
  canReject: boolean;
  onApprove: () => void;
  onReject: () => void;
  loading: boolean;
  disabled: boolean;
}

/** The decisions that are open, in colour as long as none was taken. */
export const RequestDecisionButtons = ({
  texts,
  canApprove,
  canReject,
  onApprove,
  onReject,
  loading,
  disabled,
}: RequestDecisionButtonsProps) => {
  // Both open means that nothing was decided: success and danger colours. With only `canReject`,
  // as after an approval, the one button left is neutral.
  const isWaiting = canApprove && canReject;
  // Spread after the other props, as is its coloured counterpart.
  const quiet = { variant: "stroke", color: "neutral" } as const;
  return (
    <div className="grid gap-3 sm:auto-cols-fr sm:grid-flow-col">
      {canApprove && (
        <Button
          fluid
          iconLeft="CheckOutline"
          loading={loading}
          disabled={disabled}
          onClick={onApprove}
          {...(isWaiting ? { color: "success" } : quiet)}
        >
          {texts.approve}
        </Button>
      )}
      {canReject && (
        <Button
          fluid
          iconLeft="CrossOutline"
          loading={loading}
          disabled={disabled}
          onClick={onReject}
          {...(isWaiting ? { color: "danger" } : quiet)}
        >
          {texts.reject}
        </Button>
      )}
    </div>
  );
};
