/** How much of a budget is used, up to the next whole percent, and what is left of it. */
export const useComputePercentAndProgress = (consumed: number, total: number) => {
  if (Number.isNaN(consumed) || Number.isNaN(total)) throw new Error("invalid values");
  return {
    percent: total === 0 ? 0 : Math.ceil((consumed * 100) / total),
    budgetConsumptionLeft: total - consumed,
  };
};
