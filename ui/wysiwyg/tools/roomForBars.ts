const oneLine = 20;

/** Keeps the line that one writes clear of what lies on a long text: the toolbar, and what is above it. */
export const roomForBars = {
  get top() {
    const toolbar = document.querySelector<HTMLElement>(".wysiwyg-toolbar");
    if (!toolbar) return oneLine;
    return (parseFloat(getComputedStyle(toolbar).top) || 0) + toolbar.offsetHeight + oneLine;
  },
  right: 0,
  bottom: 80,
  left: 0,
};
