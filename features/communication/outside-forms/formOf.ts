/** A place on a form service; nothing when the deployment doesn't name the service. */
export const formOf = (service: string | undefined, path: string): string | undefined =>
  service && service + path;
