/*
 * Names the viewer of the suspended route's query, with null excluded.
 */
import type { SuspendedRouteQuery } from "./SuspendedRoute.generated";

export type SuspendedViewer = NonNullable<SuspendedRouteQuery["viewer"]>;
