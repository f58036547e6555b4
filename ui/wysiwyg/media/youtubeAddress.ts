import { youtubeFrame } from "../../../core/links/youtubeFrame";

const shortLink = /^https:\/\/youtu\.be\//;
const videoId =
  /(?:youtu\.be\/|\/(?:v|e|embed)\/|\.com\/[^/]+\/.+\/|[?&]v=)(?!videoseries)([^"&?/\s]{11})/;

/** The player's address for a video; nothing when the address isn't one of the video service. */
export const playerAddress = (source: string | null): string | undefined => {
  if (!source) return undefined;
  const address = shortLink.test(source) ? source : youtubeFrame(source);
  const id = address && videoId.exec(address)?.[1];
  return id ? `https://www.youtube.com/embed/${id}` : youtubeFrame(source);
};
