/*
 * Shows the status of a proof as a small coloured tag, with a text and colour of their own for an
 * approved proof that has been replaced.
 */
import { useTranslation } from "react-i18next";
import type { ProofFileStatus } from "../../../core/graphql/types.generated";
import { Tag, type TagColor } from "../../../ui/controls/Tag";

/**
 * Typed as a full record, so a status added to the API fails the type check until it has a colour.
 */
const colors: Record<ProofFileStatus, TagColor> = {
  CREATED: "neutral",
  PENDING: "neutral",
  APPROVED: "success",
  REJECTED: "danger",
};

interface ProofFileChipProps {
  status: ProofFileStatus;
  /** A more recent document has taken its place. */
  isReplaced?: boolean;
  className?: string;
}

export const ProofFileChip = ({ status, isReplaced = false, className }: ProofFileChipProps) => {
  const { t } = useTranslation("account", { keyPrefix: "components.ProofFileChip" });
  // Replacement counts for approved proofs alone: a rejected one stays "danger" even if
  // `isReplaced` is true.
  const isPast = status === "APPROVED" && isReplaced;
  // With no `className`, or an empty one, the spread adds nothing and `Tag` isn't given the prop
  // at all.
  return (
    <Tag color={isPast ? "neutral" : colors[status]} {...(className && { className })}>
      {t(isPast ? "replaced" : status)}
    </Tag>
  );
};
