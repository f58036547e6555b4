/** A place on a form service; nothing when the deployment doesn't name the service. */
export const formOf = (service: string | undefined, path: string): string | undefined =>
  service && service.replace(/\/$/, "") + path;

/** What a company's survey hands to its form, as texts. */
export const hiddenFieldTexts = (values: Record<string, unknown>): Record<string, string> =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, String(value)]));
