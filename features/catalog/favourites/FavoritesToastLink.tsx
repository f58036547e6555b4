/*
 * Links from a toast to the favourites page, and on the way there dismisses the toasts and tracks
 * which toast led to the visit.
 */
import { Link, useMatchRoute } from "@tanstack/react-router";
import type { ReactNode } from "react";
import { useTracking } from "../../../core/analytics/useTracking";
import { toast } from "../../../core/notices/toasts";
import type { FavoritesVisitOrigin } from "./favouriteOrigins";

interface FavoritesToastLinkProps {
  origin: FavoritesVisitOrigin;
  children?: ReactNode;
}

export const FavoritesToastLink = ({ origin, children }: FavoritesToastLinkProps) => {
  const matchRoute = useMatchRoute();
  const { track } = useTracking();
  const visit = () => {
    // On the favourites page already, a press is no visit: nothing is tracked and the toasts stay.
    if (matchRoute({ to: "/favorites" })) return;
    toast.dismissAll();
    track("u_catalog_favorites-page_visit", { visit_my_favorites_origin: origin });
  };
  return (
    <Link to="/favorites" className="underline" onClick={visit}>
      {children}
    </Link>
  );
};
