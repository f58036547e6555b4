import { isRecord } from "../query/fields";

export type Attributes = Record<string, unknown>;

export interface Piece {
  insert: string | Record<string, unknown>;
  attributes: Attributes;
}

/** One paragraph, heading or point of a list; its attributes are those of the break that ends it. */
export interface Line {
  pieces: Piece[];
  attributes: Attributes;
}

/** The lines of an editor's document. What is no document has none. */
export const linesOf = (delta: unknown): Line[] => {
  const operations = isRecord(delta) && Array.isArray(delta.ops) ? delta.ops : [];
  const lines: Line[] = [];
  let pieces: Piece[] = [];
  const end = (attributes: Attributes) => {
    lines.push({ pieces, attributes });
    pieces = [];
  };
  for (const operation of operations) {
    if (!isRecord(operation)) continue;
    const { insert } = operation;
    const attributes = isRecord(operation.attributes) ? operation.attributes : {};
    if (isRecord(insert)) pieces.push({ insert, attributes });
    if (typeof insert !== "string") continue;
    for (const [index, text] of insert.split("\n").entries()) {
      if (index > 0) end(attributes);
      if (text) pieces.push({ insert: text, attributes });
    }
  }
  if (pieces.length > 0) end({});
  return lines;
};
