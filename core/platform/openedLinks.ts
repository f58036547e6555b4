/** Hears every address that the phone opens this application with. */
export const listenToOpenedLinks = async (onOpen: (url: string) => void) => {
  const { App } = await import("@capacitor/app");
  return App.addListener("appUrlOpen", ({ url }) => onOpen(url));
};
