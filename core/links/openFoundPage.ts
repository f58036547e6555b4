import { inAppBrowser } from "../platform/inAppBrowser";
import { isMobileNative } from "../platform/isMobileNative";

type FindAddress = () => Promise<string>;

const openInApp = async (windowName: string, findAddress: FindAddress): Promise<undefined> => {
  inAppBrowser.open({ url: "", windowName }).catch(console.error);
  try {
    await inAppBrowser.open({ url: await findAddress(), windowName });
  } catch (error) {
    await inAppBrowser.close().catch(() => {});
    throw error;
  }
};

const openInTab = async (findAddress: FindAddress): Promise<string | undefined> => {
  // Before the address is known: later the browser would take it for an unwanted window.
  const opened = window.open();
  if (opened) opened.opener = null;
  try {
    const address = await findAddress();
    if (!opened || opened.closed) return address;
    opened.location.replace(address);
    return undefined;
  } catch (error) {
    opened?.close();
    throw error;
  }
};

/**
 * Opens an outside page whose address must be asked for first. To be called within a press. Gives the
 * address when the browser let no window open, for a link that the person follows themselves.
 */
export const openFoundPage = async (
  windowName: string,
  findAddress: FindAddress,
): Promise<string | undefined> =>
  isMobileNative() ? openInApp(windowName, findAddress) : openInTab(findAddress);
