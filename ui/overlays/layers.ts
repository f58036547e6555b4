import { createContext, useContext, useId, useLayoutEffect, useState } from "react";

interface Layer {
  id: string;
  order: number;
  locksPage: boolean;
}

// Dialogs, drawers and calendars that are open now, whichever part of the application they belong to.
let layers: Layer[] = [];

/** Modal layers start here; popovers and menus (50) and toasts (60) are always above them. */
const firstZIndex = 40;

/** The order of the layer that encloses a component. */
export const EnclosingLayerContext = createContext(-1);

const lockPage = () => {
  const page = document.documentElement;
  const locked = layers.some(({ locksPage }) => locksPage);
  // Keeps the room of a visible scrollbar, so that the page doesn't jump sideways.
  page.style.scrollbarGutter = locked && window.innerWidth > page.clientWidth ? "stable" : "";
  document.body.style.overflow = locked ? "hidden" : "unset";
};

const isInFront = (id: string) => {
  const top = layers.reduce<Layer | undefined>(
    (best, layer) => (best && best.order > layer.order ? best : layer),
    undefined,
  );
  return top?.id === id;
};

let spentEvent: Event | undefined;

/**
 * Puts a layer above those that are open. A modal one locks the page's scrolling until the last has
 * gone. `takesEscape` is true for the layer in front only, and once for each key press.
 */
export const useLayer = (opened: boolean, locksPage = true) => {
  const id = useId();
  const enclosing = useContext(EnclosingLayerContext);
  const [place, setPlace] = useState({ opened: false, order: 0 });
  if (place.opened !== opened) {
    const front = Math.max(enclosing, ...layers.map((layer) => layer.order));
    setPlace({ opened, order: opened ? front + 1 : place.order });
  }
  const { order } = place;

  useLayoutEffect(() => {
    if (opened) layers = [...layers, { id, order, locksPage }];
    lockPage();
    return () => {
      layers = layers.filter((layer) => layer.id !== id);
      lockPage();
    };
  }, [opened, id, order, locksPage]);

  return {
    order,
    zIndex: firstZIndex + Math.min(order, 9),
    takesEscape: (event: Event) => {
      if (event === spentEvent || !isInFront(id)) return false;
      spentEvent = event;
      return true;
    },
  };
};
