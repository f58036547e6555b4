/** Rich texts travel with `data-style`, because `style` would be stripped, and may come back so. */
export const readStyles = (html: string): string => html.replaceAll('data-style="', 'style="');
