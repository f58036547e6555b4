/** A link typed as "demo.example/page" would otherwise lead to a page of this application. */
export const withScheme = (address: string) =>
  /^[^./?#]*:/.test(address) ? address : `https://${address.replace(/^\/+/, "")}`;
