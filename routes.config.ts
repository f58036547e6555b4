import { physical, rootRoute } from "@tanstack/virtual-file-routes";

// Folders mirror the route ids.
export const routes = rootRoute("__root.tsx", [physical("", ".")]);
