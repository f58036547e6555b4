import type { AnyRouter } from "@tanstack/react-router";
import i18next from "i18next";
import { homeTexts } from "../../features/home/home-page/homeTexts";

/** Brings the page that follows the sign-in, while the visitor is still typing. */
export const prepareHome = (router: AnyRouter) => {
  const late = (error: unknown) => console.warn("The home page comes later:", error);
  for (const route of router.getMatchedRoutes("/home")[0])
    router.loadRouteChunk(route)?.catch(late);
  i18next.loadNamespaces(homeTexts).catch(late);
};
