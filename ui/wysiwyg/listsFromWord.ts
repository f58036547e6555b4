const levelOf = (paragraph: Element): number => {
  const [, level] = /mso-list:[^;"']*level(\d+)/i.exec(paragraph.getAttribute("style") ?? "") ?? [];
  return Number(level ?? 0);
};

const isComment = (node: Node, text: RegExp) =>
  node.nodeType === Node.COMMENT_NODE && text.test(node.textContent ?? "");

/** Takes out what Word draws before a point, between two comments, and gives it. */
const takeMarker = (paragraph: Element): string => {
  const start = [...paragraph.childNodes].find((node) => isComment(node, /if !supportLists/i));
  let marker = "";
  for (let node = start?.nextSibling; node && !isComment(node, /endif/i);) {
    const next = node.nextSibling;
    marker += node.textContent;
    node.remove();
    node = next;
  }
  return marker.trim();
};

/** Word writes its lists as paragraphs with drawn points and numbers: these become real lists. */
export const listsFromWord = (html: string): string => {
  if (!/mso-list/i.test(html)) return html;
  const { body } = new DOMParser().parseFromString(html, "text/html");
  let open: Element[] = [];
  let last: Element | null = null;

  for (const paragraph of body.querySelectorAll("p, h1, h2, h3, h4, h5, h6")) {
    const level = levelOf(paragraph);
    if (!level) continue;
    // Anything else between two points ends their lists.
    if (paragraph.previousElementSibling !== last) open = [];
    open = open.slice(0, level);
    const kind = /^[\da-z]+[.)]/i.test(takeMarker(paragraph)) ? "ol" : "ul";
    while (open.length < level) {
      const list = paragraph.ownerDocument.createElement(kind);
      const parent = open.at(-1);
      if (parent) (parent.lastElementChild ?? parent).append(list);
      else paragraph.before(list);
      open.push(list);
    }
    const point = paragraph.ownerDocument.createElement("li");
    point.append(paragraph);
    open.at(-1)?.append(point);
    last = open[0] ?? null;
  }
  // eslint-disable-next-line no-restricted-properties -- only read, from a document that runs nothing
  return body.innerHTML;
};
