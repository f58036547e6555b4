const playerHost = /^(?:www\.|m\.)?(youtube(?:-nocookie)?\.com)$/;

/** The address as the one of a video player, when it is on a host that may fill a frame. */
export const youtubeFrame = (address: string): string | undefined => {
  if (!URL.canParse(address)) return undefined;
  const url = new URL(address);
  const host = playerHost.exec(url.host)?.[1];
  if (url.protocol !== "https:" || !host || url.username || url.password) return undefined;
  url.host = `www.${host}`;
  return url.href;
};
