/** What a company's survey hands to its form, as texts. */
export const hiddenFieldTexts = (values: Record<string, unknown>): Record<string, string> =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, String(value)]));
