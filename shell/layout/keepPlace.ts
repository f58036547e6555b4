import { isVisible } from "../../ui/isVisible";

const controls = "a[href], button:not(:disabled), input, select, textarea, [tabindex='0']";

const isInSight = (element: Element) =>
  isVisible(element, { visibilityProperty: true }) && !element.closest("[inert]");

const controlsIn = (elements: Element[]) =>
  elements
    .flatMap((element) => [element, ...element.querySelectorAll(controls)])
    .filter((found) => found.matches(controls));

const isUsable = (found: Element): found is HTMLElement =>
  found instanceof HTMLElement && isInSight(found);

/** What stands at a place now, or else the nearest before it. */
const controlAt = ({ parent, index }: Place) => {
  const children = [...parent.children];
  const next = controlsIn(children.slice(index)).find(isUsable);
  if (next) return next;
  const last = controlsIn(children.slice(0, index)).findLast(isUsable);
  // An entry of a list begins with what it is about, and may end with what deletes it.
  const entry = last?.closest("li, tr");
  return entry && entry !== parent && parent.contains(entry)
    ? controlsIn([entry]).find(isUsable)
    : last;
};

interface Place {
  parent: Element;
  index: number;
}

/** Where an element stands in the screen: in its parent, in that one's parent, and so on. */
const placesOf = (element: Element, screen: Element) => {
  const places: Place[] = [];
  for (let child = element; child !== screen && child.parentElement; child = child.parentElement)
    places.push({
      parent: child.parentElement,
      index: [...child.parentElement.children].indexOf(child),
    });
  return places;
};

/** Others hand the focus on themselves, such as a dialog that closes: they come first. */
const patience = 150;

/**
 * A ref for a screen. When what has the keyboard's focus goes, such as a row that was deleted, the
 * focus moves on to its neighbour: without one a screen reader begins again at the top of the page.
 */
export const keepPlace = (screen: HTMLElement | null): (() => void) | undefined => {
  if (!screen) return undefined;
  let last: { element: Element; places: Place[]; path: string } | undefined;
  let isPointing = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const moveOn = () => {
    timer = undefined;
    if (!last || document.activeElement !== document.body || isInSight(last.element)) return;
    // Another page begins at its top.
    const isHere = last.path === location.pathname;
    const places = isHere && !isPointing ? last.places : [];
    const left = places.filter(({ parent }) => parent.isConnected);
    // What still loads will soon have something to go on with.
    if (left[0]?.parent.closest("[aria-busy=true]")) return;
    last = undefined;
    for (const place of left) {
      const control = controlAt(place);
      if (control) return control.focus();
    }
  };
  const observer = new MutationObserver(() => {
    if (last && document.activeElement === document.body) timer ??= setTimeout(moveOn, patience);
  });
  // Dialogs stand beside the screen, and may close after the row they were about has gone.
  observer.observe(document.body, { childList: true, subtree: true });

  const over = new AbortController();
  const options = { capture: true, signal: over.signal };
  screen.addEventListener(
    "focusin",
    ({ target }) => {
      if (target instanceof Element && target !== screen)
        last = { element: target, places: placesOf(target, screen), path: location.pathname };
    },
    options,
  );
  document.addEventListener("pointerdown", () => (isPointing = true), options);
  document.addEventListener("keydown", () => (isPointing = false), options);
  return () => {
    over.abort();
    observer.disconnect();
    clearTimeout(timer);
  };
};
