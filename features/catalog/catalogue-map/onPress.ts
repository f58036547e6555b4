import type { LeafletEventHandlerFnMap } from "leaflet";

/** For markers, which are buttons: the map library itself only knows the mouse and fingers. */
export const onPress = (press: () => void): LeafletEventHandlerFnMap => ({
  click: press,
  keypress: ({ originalEvent }) => {
    if (originalEvent.key !== "Enter" && originalEvent.key !== " ") return;
    originalEvent.preventDefault();
    press();
  },
});
