import Supercluster from "supercluster";
import type { Bounds } from "./mapBounds";
import type { CampaignPoint } from "./mapPoints";

const tileSize = 256;

const closestClusterZoom = 18;
/** As near as the map goes: there every point stands alone. */
export const closestZoom = closestClusterZoom + 1;

const radii = [
  [7, 100],
  [10, 80],
  [13, 60],
  [15, 40],
] as const;

/** How near, in pixels, points come before they are drawn as one: less, the closer one looks. */
export const clusterRadiusForZoom = (zoom: number): number =>
  radii.find(([limit]) => zoom < limit)?.[1] ?? 30;

export type ClusterIndex = Supercluster<CampaignPoint["properties"]>;

export const createClusterIndex = (points: CampaignPoint[], zoom: number): ClusterIndex =>
  new Supercluster<CampaignPoint["properties"]>({
    radius: clusterRadiusForZoom(zoom),
    // The radius is in pixels of tiles of this size.
    extent: tileSize,
    minZoom: 0,
    maxZoom: closestClusterZoom,
    nodeSize: 256,
  }).load(points);

export const clustersIn = (
  index: ClusterIndex,
  { west, south, east, north }: Bounds,
  zoom: number,
) => index.getClusters([west, south, east, north], Math.round(zoom));

type Clustered = ReturnType<typeof clustersIn>[number];

export const isCluster = (feature: Clustered): feature is Exclude<Clustered, CampaignPoint> =>
  "cluster" in feature.properties;
