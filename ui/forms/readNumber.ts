/** The decimal number that a text begins with; a comma ends it. */
export const readNumber = (text: unknown): number | null => {
  const number = Number.parseFloat(String(text));
  return Number.isNaN(number) ? null : number;
};
