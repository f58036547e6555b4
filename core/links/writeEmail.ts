import { followLink } from "./followLink";

/** Opens an e-mail to an address; in a tab of its own, as a changed form would ask whether to leave it. */
export const writeEmail = (address: string): void =>
  followLink({ href: `mailto:${address}`, target: "_blank", rel: "noreferrer" });
