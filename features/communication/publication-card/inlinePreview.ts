const notWords = /<(?:img|iframe)\b[^>]*>|<(h[1-6])\b[^>]*>.*?<\/\1>/gis;
const blocks = /<\/?(?:p|ul|ol|li|blockquote|pre|div|hr|br)\b[^>]*>/gi;

/** A rich text as one run of words, to show its beginning: no pictures and no headings. */
export const inlinePreview = (html: string): string =>
  html.replace(notWords, " ").replace(blocks, " ");
