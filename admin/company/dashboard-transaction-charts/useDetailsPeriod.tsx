/*
 * Holds the period chosen in a details dialog and supplies both the filter to query with and the
 * select that changes it.
 */
import { useState } from "react";
import { CompanyMetricsDateSelect } from "../dashboard-general-tab/CompanyMetricsDateSelect";
import {
  transactionPeriodFilter,
  type PeriodOption,
  type TransactionPeriod,
} from "../dashboard-general-tab/periods";

/** The period of a details dialog: the card's, until another is chosen there. */
export const useDetailsPeriod = (companyId: string, filter: TransactionPeriod | undefined) => {
  const [choice, setChoice] = useState<PeriodOption>();
  // Serves only to prefill the select with the card's range, which needs both ends. With either
  // one missing no range is passed.
  const { gte: from, lte: to } = filter?.createdAt ?? {};
  return {
    period: choice ? transactionPeriodFilter(choice) : filter,
    select: (
      <CompanyMetricsDateSelect
        companyId={companyId}
        value={choice}
        onChange={setChoice}
        initialRangeValue={from && to && { from, to }}
        width={200}
        skipRootEl
      />
    ),
  };
};
