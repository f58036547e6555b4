const scrolls = (element: Element) => {
  const { overflow, overflowX, overflowY } = getComputedStyle(element);
  return /auto|scroll/.test(`${overflow} ${overflowX} ${overflowY}`);
};

export const pageScroller = (): Element => document.scrollingElement ?? document.documentElement;

/** The nearest element, from this one up, whose content scrolls; else the page. */
export const findScrollContainer = (start: Element | null): Element => {
  // The overflow of the body is the page's own.
  for (let element = start; element && element !== document.body; element = element.parentElement)
    if (element !== document.documentElement && scrolls(element)) return element;
  return pageScroller();
};
