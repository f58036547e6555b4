import { useState } from "react";
import type { DecisionSource } from "./useDecisions";

interface Review<Row, Reason> {
  decidingId: string | undefined;
  approve: (row: Row, source: DecisionSource) => Promise<boolean>;
  reject: (row: Row, source: DecisionSource, reason: Reason) => Promise<boolean>;
}

/** What the columns of a list need to offer the decisions. */
export interface RowDecisions<Row> {
  /** One decision is taken after the other: meanwhile the other rows wait. */
  progressOf: (row: Row) => { loading: boolean; disabled: boolean };
  onApprove: (row: Row) => void;
  onReject: (row: Row) => void;
}

/** What the row, the detail and the dialog of a list of requests do with one of them. */
export const useRequestDecisions = <Row extends { id: string }, Reason>({
  decidingId,
  approve,
  reject,
}: Review<Row, Reason>) => {
  const [rejected, setRejected] = useState<{ row: Row; source: DecisionSource }>();
  const progressOf = ({ id }: Row) => ({
    loading: decidingId === id,
    disabled: decidingId !== undefined && decidingId !== id,
  });
  return {
    ofRows: {
      progressOf,
      onApprove: (row: Row) => void approve(row, "list"),
      onReject: (row: Row) => setRejected({ row, source: "list" }),
    },
    ofDetail: (row: Row) => ({
      ...progressOf(row),
      onApprove: () => void approve(row, "list_collapse"),
      onReject: () => setRejected({ row, source: "list_collapse" }),
    }),
    /** The request whose reason is being asked for. */
    rejected: rejected?.row,
    ofDialog: {
      loading: decidingId !== undefined,
      onCancel: () => setRejected(undefined),
      onReject: async (reason: Reason) => {
        if (rejected && (await reject(rejected.row, rejected.source, reason)))
          setRejected(undefined);
      },
    },
  };
};
