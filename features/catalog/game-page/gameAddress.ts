/** Whether the host belongs to the forms service, which takes its values from the fragment. */
const isFormsHost = (host: string) => /(^|\.)typeform\./.test(host);

/** The game's address with the player's id in it; nothing when it isn't a web address. */
export const gameAddress = (address: string, userId: string): string | undefined => {
  if (!/^https?:/i.test(address) || !URL.canParse(address)) return undefined;
  const url = new URL(address);
  if (isFormsHost(url.hostname)) url.hash = `user_id=${userId}`;
  else url.searchParams.append("userid", userId);
  return url.href;
};
