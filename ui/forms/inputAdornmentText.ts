/** What stands at the right end of a plain text field: a euro sign or a count. */
export const inputAdornmentText = (
  icon: string | undefined,
  type: string,
  counter?: string | number,
): string => {
  if (type !== "text") return "";
  return icon === "euro" ? "€" : String(counter ?? "");
};
