/*
 * Puts the favorites page at its address. The page gets no props from the route.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { FavoritesPage } from "../../../features/catalog/favourites/FavoritesPage";

export const Route = createLazyFileRoute("/_authenticated-layout/favorites/")({
  component: FavoritesPage,
});
