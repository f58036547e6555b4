/**
 * Keeps a number field whole while one types or pastes: "12,50" is 12, not 120 or 1250. Browsers
 * leave out a separator that isn't their language's own, so it must be caught before it is lost.
 */
export const dropDecimals = (element: HTMLInputElement): (() => void) => {
  let cut: string | undefined;
  const forget = () => {
    cut = undefined;
  };
  const check = (event: InputEvent) => {
    const text = event.data ?? "";
    const whole = text.replace(/[.,].*$/s, "");
    if (whole !== text) {
      event.preventDefault();
      // The only way to insert a text as if it had been typed, so that it can be undone.
      if (whole) document.execCommand("insertText", false, whole);
      cut = element.value || undefined;
    } else if (event.inputType === "insertText" && element.value === cut) event.preventDefault();
    else forget();
  };
  element.addEventListener("beforeinput", check);
  element.addEventListener("select", forget);
  element.addEventListener("blur", forget);
  return () => {
    element.removeEventListener("beforeinput", check);
    element.removeEventListener("select", forget);
    element.removeEventListener("blur", forget);
  };
};
