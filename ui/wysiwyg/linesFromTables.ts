const between = " | ";

/** A cell of a table of values holds one line; one that holds more only serves the layout. */
const isOneLine = (cell: Element) =>
  !cell.querySelector("table, ul, ol, img, br, h1, h2, h3, h4, h5, h6, p ~ p, div ~ div");

const isEmpty = (cell: Element) => !cell.textContent.trim() && !cell.querySelector("img");

const withoutEmptyEnds = (cells: Element[]) =>
  cells.slice(
    cells.findIndex((cell) => !isEmpty(cell)),
    cells.findLastIndex((cell) => !isEmpty(cell)) + 1,
  );

/** The cells of a row in one line, so that a name stays beside its amount. */
const toLine = (row: Element, cells: Element[]) => {
  const line = row.ownerDocument.createElement("p");
  for (const [index, cell] of cells.entries()) {
    for (const block of cell.querySelectorAll("p, div")) block.replaceWith(...block.childNodes);
    line.append(index ? between : "", ...cell.childNodes);
  }
  const cell = row.ownerDocument.createElement("td");
  cell.append(line);
  row.replaceChildren(cell);
};

/** A block of its own for what the element holds. */
const toBlock = (element: Element) => {
  const block = element.ownerDocument.createElement("div");
  block.append(...element.childNodes);
  return block;
};

/** Texts have no tables: without this, the cells of a pasted one would stick together. */
export const linesFromTables = (html: string): string => {
  if (!/<table/i.test(html)) return html;
  const { body } = new DOMParser().parseFromString(html, "text/html");
  // What is cleaned next drops a heading row that is marked as one.
  for (const head of body.querySelectorAll("thead")) head.replaceWith(...head.childNodes);
  for (const caption of body.querySelectorAll("caption")) {
    caption.parentElement?.before(toBlock(caption));
    caption.remove();
  }
  for (const row of body.querySelectorAll("tr")) {
    const cells = withoutEmptyEnds([...row.children]);
    if (cells.every(isOneLine)) {
      if (cells.length) toLine(row, cells);
      else row.remove();
      continue;
    }
    for (const cell of cells) cell.append(toBlock(cell));
  }
  // eslint-disable-next-line no-restricted-properties -- only read, from a document that runs nothing
  return body.innerHTML;
};
