/** The address with the values as its query, in their order. */
export const withQueryParams = (address: string, values?: Record<string, string>): string =>
  values ? `${address}?${new URLSearchParams(values).toString()}` : address;
