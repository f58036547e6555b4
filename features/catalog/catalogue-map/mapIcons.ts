import { divIcon, icon } from "leaflet";

const pin = (iconUrl: string) => icon({ iconUrl, iconSize: [24, 30], iconAnchor: [12, 30] });

export const mapPinIcon = pin("/icons/pin_map.svg");
export const selectedMapPinIcon = pin("/icons/pin_map_dark.svg");

const clusterIcons = new Map<number, ReturnType<typeof divIcon>>();

/** The same icon for the same count, so that markers which stay aren't drawn again. */
export const clusterIcon = (count: number) => {
  const known = clusterIcons.get(count);
  if (known) return known;
  const created = divIcon({
    // Its name is the marker's title, which says more.
    html: `<span aria-hidden="true">${count}</span>`,
    className: "map-cluster",
    iconSize: [40, 40],
    iconAnchor: [20, 20],
  });
  clusterIcons.set(count, created);
  return created;
};
