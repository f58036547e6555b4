import type { PointFeature } from "supercluster";
import { isInBounds, type Bounds } from "./mapBounds";

interface Place {
  lat: number;
  lng: number;
}

/** What the map shows of a campaign found by the search. */
export interface MapCampaign {
  objectID: string;
  name: string;
  campaignThumbnailUrl: string | null;
  brandLogoUrl: string | null;
  types: string[];
  categories: string[];
  /** Its points of sale. */
  _geoloc?: Place[];
}

export type CampaignPoint = PointFeature<{ item: MapCampaign }>;

const spreadingStep = 0.0002;

/** Only the points of sale in the searched area, and the campaigns that have some there. */
export const campaignsInBounds = (
  campaigns: readonly MapCampaign[],
  bounds: Bounds | undefined,
): MapCampaign[] =>
  bounds
    ? campaigns.flatMap((campaign) => {
        const places = campaign._geoloc?.filter((place) => isInBounds(bounds, place)) ?? [];
        return places.length ? { ...campaign, _geoloc: places } : [];
      })
    : [];

/** One point for each point of sale. Those at the same address spiral out, so that each shows. */
export const campaignsToGeoFeatures = (campaigns: readonly MapCampaign[]): CampaignPoint[] => {
  const seen = new Map<string, number>();
  const spread = ({ lat, lng }: Place) => {
    const key = `${lat},${lng}`;
    const count = seen.get(key) ?? 0;
    seen.set(key, count + 1);
    const distance = spreadingStep * count;
    const angle = (((count * 45) % 360) * Math.PI) / 180;
    return [lng + Math.sin(angle) * distance, lat + Math.cos(angle) * distance];
  };
  return campaigns.flatMap((item) =>
    (item._geoloc ?? []).map((place, i) => ({
      type: "Feature" as const,
      id: `${item.objectID}-${i}`,
      properties: { item },
      geometry: { type: "Point" as const, coordinates: spread(place) },
    })),
  );
};
