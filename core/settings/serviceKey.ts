/** The key of an outside service, or nothing when the deployment doesn't use that service. */
export const serviceKey = (value: string | undefined): string | undefined =>
  value === "none" ? undefined : value;
