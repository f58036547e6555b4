import { holdsSecret } from "../links/secrets";

/**
 * Brings an outside service's script. Blocked or unreachable, the service just stays silent. These
 * services read the page's address, so they wait until it holds no token any more.
 */
export const loadScript = (src: string, attributes: Record<string, string> = {}) => {
  const script = Object.assign(document.createElement("script"), { src, async: true });
  for (const [name, value] of Object.entries(attributes)) script.setAttribute(name, value);
  const append = () => {
    if (holdsSecret(window.location.href)) setTimeout(append, 500);
    else document.head.append(script);
  };
  append();
  return script;
};
