/** The way to the server strips `style`: rich texts travel with `data-style`, which `readStyles` undoes. */
const formatHtmlForQuery = (html: string) => html.replaceAll('style="', 'data-style="');

export const useFormatHtmlForQuery = () => ({ formatHtmlForQuery });
