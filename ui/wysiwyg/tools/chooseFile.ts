/** Opens the file chooser; nothing when the person leaves it without a file. */
export const chooseFile = (accept: string): Promise<File | undefined> =>
  new Promise((resolve) => {
    const input = Object.assign(document.createElement("input"), {
      type: "file",
      accept,
      hidden: true,
    });
    const settle = () => {
      input.remove();
      resolve(input.files?.[0]);
    };
    input.addEventListener("change", settle);
    input.addEventListener("cancel", settle);
    document.body.append(input);
    input.click();
  });
