type Text = string | null | undefined;

/** Begins at once: Safari allows no copy that only begins when the answer is there. */
const writeLater = async (answer: Promise<Text>) => {
  const found = answer.then((text) => {
    if (!text) throw new Error("There is nothing to copy");
    return text;
  });
  if (typeof ClipboardItem === "undefined") return navigator.clipboard.writeText(await found);
  const content = found.then((text) => new Blob([text], { type: "text/plain" }));
  // A browser that has refused the copy no longer listens; whoever asked hears of a failure.
  content.catch(() => {});
  return navigator.clipboard.write([new ClipboardItem({ "text/plain": content })]);
};

/**
 * Copies a text, also one that is still asked for. To be called within a press. False: the browser
 * refused, so the text must stay where it can be copied by hand.
 */
export const copyText = async (text: string | Promise<Text>): Promise<boolean> => {
  try {
    await (typeof text === "string" ? navigator.clipboard.writeText(text) : writeLater(text));
    return true;
  } catch {
    return false;
  }
};
