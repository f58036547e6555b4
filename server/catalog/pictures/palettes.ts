/** Five tones that go together, over a ground that fades from the first to the second. */
export interface Palette {
  /**
   * Hex colours of six digits, as coverBlur and drawIcon cut them at fixed places. The first one's
   * red must exceed 200 for use in icons: #d3f4ee has 211 and passes, #7268d6 has 114 and does
   * not.
   */
  ground: [string, string];
  deep: string;
  main: string;
  soft: string;
  accent: string;
  /**
   * Replaced by soft in icons.
   */
  light: string;
}

/**
 * The arguments are plain strings, so a swapped pair still compiles.
 */
const palette = (
  from: string,
  to: string,
  deep: string,
  main: string,
  soft: string,
  accent: string,
  light: string,
): Palette => ({ ground: [from, to], deep, main, soft, accent, light });

/**
 * Seeds and name hashes pick from this list, so adding or moving an entry can recolour existing
 * pictures. The const tuple lets palettes[0] count as present.
 */
export const palettes = [
  palette("#ffe3c9", "#ffab91", "#58284a", "#ea5a5a", "#ffc9ab", "#ffb938", "#fff6ea"),
  palette("#d3f4ee", "#7fd0cb", "#104a59", "#1f8f8d", "#a9e4dc", "#ff9060", "#f4fffc"),
  palette("#7268d6", "#3a328c", "#211b57", "#9b87f5", "#7d72d8", "#ffca5e", "#f3f0ff"),
  palette("#eaf6cf", "#a9d98f", "#1f4c3b", "#409d63", "#cbe9af", "#ffb54a", "#fcfff3"),
  palette("#ffe4ea", "#f6abbd", "#592843", "#db577f", "#ffcbd7", "#8070db", "#fff7f9"),
  palette("#fdeed7", "#edc99a", "#5a3a2f", "#cd7742", "#f5dab5", "#3f918c", "#fffaf1"),
  palette("#dcefff", "#93c3f7", "#1d3d74", "#417bdb", "#bbdcfc", "#ff9064", "#f6fbff"),
  palette("#f0e8ff", "#bda8f2", "#3c2c75", "#815ed7", "#d8cafb", "#ff9fb4", "#fbf9ff"),
  palette("#fff0b8", "#ffcb62", "#553a12", "#f08a24", "#ffe08f", "#3d8fb5", "#fffbea"),
  palette("#2f95a0", "#12596a", "#0c3b49", "#45c2b5", "#54aeb5", "#ffb867", "#ecfffb"),
  palette("#ffd9cf", "#e58f9c", "#44254f", "#b8487a", "#f7b9b6", "#ffc46b", "#fff5f1"),
  palette("#e3ebf1", "#adc3d3", "#263c50", "#4f7f9f", "#c9dae5", "#f58f5c", "#f9fcfe"),
] as const satisfies readonly Palette[];
