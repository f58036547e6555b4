const blocks = /<\/?(?:h[1-6]|p|ul|ol|li|blockquote|pre|div|hr|br)\b[^>]*>/gi;

/** A rich text as one run of words, to show its beginning: no pictures, no headings of their own. */
export const inlinePreview = (html: string): string =>
  html.replace(/<(?:img|iframe)\b[^>]*>/gi, "").replace(blocks, " ");
