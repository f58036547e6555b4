/** Between the blocks; their skeletons keep it too. */
export const homeGaps = "gap-6 lg:gap-10";
