/** How finely a picture's blurred placeholder is stored and drawn: more rows for a higher picture. */
export const blurhashComponents = (width: number, height: number) => ({
  componentX: 4,
  componentY: Math.min(Math.max(Math.round((4 * height) / width), 2), 6),
});
