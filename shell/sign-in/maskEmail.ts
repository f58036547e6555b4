/** Enough of an address to recognise one's own. */
export const maskEmail = (email: string): string => {
  const [local = "", ...rest] = email.split("@");
  const domain = rest.join("@");
  return [
    local.slice(0, 2),
    "*".repeat(Math.max(local.length - 1, 0)),
    "@",
    "*".repeat(Math.max(domain.length - 5, 0)),
    domain.slice(-4),
  ].join("");
};
