// One address may stand in another's query, encoded once for each level.
const secret = /(?:^|[?&#]|%(?:25)*(?:3f|26|23))(?:token|code)(?:=|%(?:25)*3d)/i;

/** Whether a part of an address holds a token or a code, which let their reader in. */
export const holdsSecret = (text: string): boolean => secret.test(text);

/** An address as other services may know it: one with a secret loses its query. */
export const withoutSecrets = (address: string): string =>
  holdsSecret(address) ? address.replace(/[?#].*/s, "") : address;
