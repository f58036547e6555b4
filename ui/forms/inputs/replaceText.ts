/** Takes characters out of a field's text; the caret, or what is selected, stays where it was. */
export const replaceText = (element: HTMLInputElement, shorter: string): void => {
  const { value, selectionStart, selectionEnd } = element;
  if (value === shorter) return;
  const place = (end: number | null) => {
    let kept = 0;
    for (const character of value.slice(0, end ?? 0)) if (character === shorter[kept]) kept += 1;
    return kept;
  };
  element.value = shorter;
  element.setSelectionRange(place(selectionStart), place(selectionEnd));
};
