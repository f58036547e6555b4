/** A link typed as "demo.example/page" would otherwise lead to a page of this application. */
export const withScheme = (address: string) => {
  if (/^[^/?#]*:/.test(address)) return address;
  // A web address would take what stands before the "@" for a name to sign in with.
  const isEmail = /^[^@/?#]+@[^@/?#]+$/.test(address);
  return isEmail ? `mailto:${address}` : `https://${address.replace(/^\/+/, "")}`;
};
