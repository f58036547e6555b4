/** Version and build of the phone app around these pages. */
export const getApplicationInformation = async () => {
  const { App } = await import("@capacitor/app");
  const { version, build } = await App.getInfo();
  return { version, build };
};
