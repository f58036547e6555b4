/** How analytics name the place where a favourite is toggled. */
export const FavoriteOrigin = {
  campaignPage: "campaign_page",
  catalogPage: "catalog_page",
  discoverPage: "discover_page",
  selectionDiscoverPage: "selection_discover-page",
  favoritesPage: "favorites_page",
  selectionPage: "selection_page",
  suggestionsDropdown: "suggestions_dropdown",
} as const;
export type FavoriteOrigin = (typeof FavoriteOrigin)[keyof typeof FavoriteOrigin];

/** How analytics name what opened the favourites page. */
export const FavoritesVisitOrigin = {
  userMenu: "user_menu",
  addToaster: "add_toaster",
  removeToaster: "remove_toaster",
} as const;
export type FavoritesVisitOrigin = (typeof FavoritesVisitOrigin)[keyof typeof FavoritesVisitOrigin];
