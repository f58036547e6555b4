/**
 * Sets the page size and the variables for the first page; the placeholders are counted by the
 * same size.
 */
export const bestDealsPageSize = 12;

export const firstBestDeals = { page: 1, limit: bestDealsPageSize };
