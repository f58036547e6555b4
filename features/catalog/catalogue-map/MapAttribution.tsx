import { links } from "../../../core/settings/links";

const sources = [
  ["Stadia Maps", links.APP_MAP_SERVICE_URL],
  ["OpenMapTiles", links.APP_MAP_SCHEMA_URL],
  ["OpenStreetMap", links.APP_MAP_DATA_URL],
] as const;

/** Names whose map it is, as their licences ask. */
export const MapAttribution = () => (
  <p className="map-attribution absolute right-0 bottom-0 z-1000 flex flex-wrap gap-x-1.5 rounded-tl-md bg-white/85 px-2 text-[0.6875rem] text-neutral-dark">
    {sources.map(([name, address]) => (
      <span key={name}>
        ©{" "}
        {address ? (
          <a href={address} target="_blank" rel="noopener noreferrer" className="underline">
            {name}
          </a>
        ) : (
          name
        )}
      </span>
    ))}
  </p>
);
