/** Whether a text of the editor shows anything: empty lines alone are none. */
export const isWritten = (html: string): boolean =>
  /<(img|iframe)\b/i.test(html) || html.replaceAll(/<[^>]*>|&nbsp;|\s/g, "") !== "";
