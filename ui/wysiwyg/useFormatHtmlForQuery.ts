/** The way to the server strips `style`: rich texts travel with `data-style`, and come back whole. */
const formatHtmlForQuery = (html: string) => html.replaceAll('style="', 'data-style="');

export const useFormatHtmlForQuery = () => ({ formatHtmlForQuery });
