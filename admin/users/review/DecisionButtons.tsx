import { IconButton } from "../../../ui/controls/IconButton";

interface DecisionButtonsProps {
  acceptLabel: string;
  rejectLabel: string;
  onAccept: () => void;
  onReject: () => void;
  loading?: boolean;
}

/** Accepts or rejects what waits, in little room. */
export const DecisionButtons = ({
  acceptLabel,
  rejectLabel,
  onAccept,
  onReject,
  loading = false,
}: DecisionButtonsProps) => (
  <span className="flex gap-2">
    <IconButton
      icon="CheckOutline"
      label={acceptLabel}
      variant="plain"
      color="success"
      size="small"
      loading={loading}
      onClick={onAccept}
    />
    <IconButton
      icon="CrossOutline"
      label={rejectLabel}
      variant="plain"
      color="danger"
      size="small"
      disabled={loading}
      onClick={onReject}
    />
  </span>
);
