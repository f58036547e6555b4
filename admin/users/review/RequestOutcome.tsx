import type { ReactNode } from "react";
import { Alert } from "../../../ui/feedback/Alert";

export interface RequestOutcomeProps {
  texts: Record<"approved" | "rejected", string>;
  outcome: "approved" | "rejected" | undefined;
  /** Why it was rejected. */
  reason: ReactNode;
}

/** How the review of a request has ended, if it has. */
export const RequestOutcome = ({ texts, outcome, reason }: RequestOutcomeProps) => {
  if (outcome === "approved") return <Alert color="success">{texts.approved}</Alert>;
  return (
    outcome === "rejected" && (
      <Alert color="danger" icon="CrossCircleOutline">
        {texts.rejected} <strong className="whitespace-pre-line">{reason}</strong>
      </Alert>
    )
  );
};
