/**
 * Lets a decimal comma be typed and pasted into any number field. Browsers leave out a separator
 * that isn't their language's own, which would make 335 of "33,5"; all of them take the point.
 */
export const pointForComma = (element: HTMLInputElement): (() => void) => {
  const check = (event: InputEvent) => {
    const text = event.data ?? "";
    if (!text.includes(",")) return;
    event.preventDefault();
    // Beside a point, commas part the thousands.
    const plain = text.replaceAll(",", text.includes(".") ? "" : ".");
    // The only way to insert a text as if it had been typed, so that it can be undone.
    document.execCommand("insertText", false, plain);
  };
  element.addEventListener("beforeinput", check);
  return () => element.removeEventListener("beforeinput", check);
};
