export type TaggedText = string | { tag: string; children: TaggedText[] };

const tagPattern = /<(\/?)([\w-]+)\s*(\/?)>/g;

/** Splits a text at its tags: "Read <bold>this</bold>" gives "Read " and a node "bold". */
export const parseTags = (text: string): TaggedText[] => {
  const root: { tag: string; children: TaggedText[] } = { tag: "", children: [] };
  const open = [root];
  let end = 0;
  for (const match of text.matchAll(tagPattern)) {
    const [all, closing, tag = "", empty] = match;
    const parent = open.at(-1)!;
    if (closing && parent.tag !== tag) continue;
    if (match.index > end) parent.children.push(text.slice(end, match.index));
    end = match.index + all.length;
    if (closing) {
      open.pop();
      continue;
    }
    const node = { tag, children: [] };
    parent.children.push(node);
    // As in HTML, a line break holds nothing, with or without its slash.
    if (!empty && tag !== "br") open.push(node);
  }
  if (end < text.length) open.at(-1)!.children.push(text.slice(end));
  return root.children;
};
