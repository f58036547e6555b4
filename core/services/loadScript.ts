/** Brings an outside service's script. Blocked or unreachable, the service just stays silent. */
export const loadScript = (src: string, attributes: Record<string, string> = {}) => {
  const script = Object.assign(document.createElement("script"), { src, async: true });
  for (const [name, value] of Object.entries(attributes)) script.setAttribute(name, value);
  document.head.append(script);
  return script;
};
