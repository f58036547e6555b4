import { createContext, useContext, useId, useLayoutEffect, useState } from "react";

interface Layer {
  id: string;
  order: number;
}

// Dialogs and drawers that are open now, whichever part of the application they belong to.
let layers: Layer[] = [];

/** Modal layers start here; popovers and menus (50) and toasts (60) are always above them. */
const firstZIndex = 40;

/** The order of the layer that encloses a component. */
export const EnclosingLayerContext = createContext(-1);

const lockPage = () => {
  const page = document.documentElement;
  const locked = layers.length > 0;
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
 * Puts a modal layer above those that are open, and locks the page's scrolling until the last has
 * gone. `takesEscape` is true for the layer in front only, and once for each key press.
 */
export const useLayer = (opened: boolean) => {
  const id = useId();
  const enclosing = useContext(EnclosingLayerContext);
  const [place, setPlace] = useState({ opened: false, order: 0 });
  if (place.opened !== opened) {
    const front = Math.max(enclosing, ...layers.map((layer) => layer.order));
    setPlace({ opened, order: opened ? front + 1 : place.order });
  }
  const { order } = place;

  useLayoutEffect(() => {
    if (opened) layers = [...layers, { id, order }];
    lockPage();
    return () => {
      layers = layers.filter((layer) => layer.id !== id);
      lockPage();
    };
  }, [opened, id, order]);

  return {
    order,
    zIndex: firstZIndex + Math.min(order, 9),
    takesEscape: (event: Event) => {
      // What was dragged by keys has taken it already.
      if (event.defaultPrevented || event === spentEvent || !isInFront(id)) return false;
      spentEvent = event;
      return true;
    },
  };
};
