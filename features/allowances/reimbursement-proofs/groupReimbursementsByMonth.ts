import { formatDate } from "../../../core/dates/dates";

/** Requests by the month in which they were sent, the newest first. */
export const groupReimbursementsByMonth = <Request extends { createdAt: Date }>(
  requests: readonly Request[],
): { month: string; values: Request[] }[] => {
  const months = new Map<string, Request[]>();
  for (const request of [...requests].sort((a, b) => +b.createdAt - +a.createdAt)) {
    const month = formatDate(request.createdAt, "YYYY-MM");
    months.set(month, [...(months.get(month) ?? []), request]);
  }
  return [...months].map(([month, values]) => ({ month, values }));
};
