import { isMobileNative } from "./isMobileNative";

/**
 * To call after leaving for an outside page, such as a payment. The phone app opens it in the phone's
 * browser and stays as it was: true once the person is back. A browser has left this page.
 */
export const backInApp = async (): Promise<boolean> => {
  if (!isMobileNative()) return false;
  await new Promise<void>((resolve) => {
    const look = () => {
      if (document.visibilityState !== "visible") return;
      document.removeEventListener("visibilitychange", look);
      resolve();
    };
    document.addEventListener("visibilitychange", look);
  });
  return true;
};
