import { useCallback, useEffect, useState, type RefObject } from "react";
import { throttle } from "./throttle";

interface HiddenSides {
  v: { top: boolean; bottom: boolean };
  h: { left: boolean; right: boolean };
}

const none: HiddenSides = { v: { top: false, bottom: false }, h: { left: false, right: false } };

// Less than 2 px of hidden content is a rounding matter.
const goesOn = (content: number, visible: number, offset: number) =>
  content > visible && content > visible + Math.ceil(offset) + 1;

const hiddenSidesOf = (element: Element): HiddenSides => {
  // The padding behind the content is no content.
  const { paddingBottom, paddingRight } = getComputedStyle(element);
  const height = element.scrollHeight - Number.parseFloat(paddingBottom);
  const width = element.scrollWidth - Number.parseFloat(paddingRight);
  return {
    v: {
      top: element.scrollTop !== 0,
      bottom: goesOn(height, element.clientHeight, element.scrollTop),
    },
    h: {
      left: element.scrollLeft !== 0,
      right: goesOn(width, element.clientWidth, element.scrollLeft),
    },
  };
};

const isSame = (a: HiddenSides, b: HiddenSides) =>
  a.v.top === b.v.top &&
  a.v.bottom === b.v.bottom &&
  a.h.left === b.h.left &&
  a.h.right === b.h.right;

/**
 * On which sides a scrolling element hides content, and a lasting function that measures again at once, for
 * what changes without a scroll or a change of size.
 */
export const useScrollShadow = (
  ref: RefObject<Element | null>,
): readonly [HiddenSides, () => void] => {
  const [sides, setSides] = useState(none);
  const measure = useCallback(() => {
    if (!ref.current) return;
    const measured = hiddenSidesOf(ref.current);
    setSides((known) => (isSame(known, measured) ? known : measured));
  }, [ref]);

  useEffect(() => {
    const element = ref.current;
    if (!element) return undefined;
    const throttled = throttle(measure, 100);
    element.addEventListener("scroll", throttled, { passive: true });
    // Reports first once the page is laid out: measuring earlier would lay it out twice. New content
    // makes the list or table inside grow.
    const size = new ResizeObserver(throttled);
    for (const watched of [element, ...element.children]) size.observe(watched);
    return () => {
      throttled.cancel();
      element.removeEventListener("scroll", throttled);
      size.disconnect();
    };
  }, [ref, measure]);

  return [sides, measure];
};
