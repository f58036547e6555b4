interface TextPart {
  text: string;
  isMarked: boolean;
}

type Normalise = (text: string) => string;

/** The folded text, and for each of its characters the place it has in the text as written. */
const foldWithPlaces = (text: string, normalise: Normalise) => {
  let folded = "";
  const places: number[] = [];
  let at = 0;
  for (const character of text) {
    const part = normalise(character).toLowerCase();
    folded += part;
    for (let i = 0; i < part.length; i++) places.push(at);
    at += character.length;
  }
  places.push(text.length);
  return { folded, places };
};

/**
 * Cuts a text where the words occur, taken literally and ignoring case. `normalise` is applied to
 * both sides first, to find "été" by "ete".
 */
export const markWords = (
  text: string,
  words: readonly string[],
  normalise: Normalise = (part) => part,
): TextPart[] => {
  const { folded, places } = foldWithPlaces(text, normalise);
  const marked = new Uint8Array(text.length);
  for (const word of words) {
    const wanted = normalise(word).toLowerCase();
    if (!wanted) continue;
    for (let at = folded.indexOf(wanted); at >= 0; at = folded.indexOf(wanted, at + 1))
      marked.fill(1, places[at], places[at + wanted.length]);
  }

  const parts: TextPart[] = [];
  for (let i = 0; i < text.length; i++) {
    const isMarked = marked[i] === 1;
    const last = parts.at(-1);
    if (last?.isMarked === isMarked) last.text += text[i];
    else parts.push({ text: text[i] ?? "", isMarked });
  }
  return parts;
};
