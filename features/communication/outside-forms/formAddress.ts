import { env } from "../../../core/settings/env";
import { links } from "../../../core/settings/links";

/** The exact hosts that the deployment names for its forms. */
const formHosts = new Set(
  [
    links.APP_GOOGLE_FORMS_URL,
    links.APP_MICROSOFT_FORMS_URL,
    links.APP_TALLY_URL,
    links.APP_TYPEFORM_URL,
    links.APP_IDEA_FORM_FR_URL,
    links.APP_IDEA_FORM_EN_URL,
    links.APP_ADMIN_IDEA_FORM_FR_URL,
    links.APP_ADMIN_IDEA_FORM_EN_URL,
  ].flatMap((address) => (address ? [new URL(address).host] : [])),
);

interface Rules {
  hosts: ReadonlySet<string>;
  /** A page of our own origin could step out of its frame: only a local run has forms there. */
  ownOrigin: string;
  isLocal: boolean;
}

/** The address when a page of ours may frame it as an outside form. */
export const formAddress = (
  address: string | undefined,
  { hosts, ownOrigin, isLocal }: Rules = {
    hosts: formHosts,
    ownOrigin: window.location.origin,
    isLocal: env.APP_ENV === "development",
  },
): string | undefined => {
  if (!address || !URL.canParse(address)) return undefined;
  const url = new URL(address);
  if (!hosts.has(url.host) || url.username || url.password) return undefined;
  const isOpen = url.origin === ownOrigin ? isLocal : url.protocol === "https:";
  return isOpen ? url.href : undefined;
};
