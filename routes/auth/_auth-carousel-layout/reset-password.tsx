import { createFileRoute, Navigate, SearchParamError } from "@tanstack/react-router";
import * as z from "zod/mini";
import { searchText } from "../../../core/links/searchText";

export const Route = createFileRoute("/auth/_auth-carousel-layout/reset-password")({
  validateSearch: z.object({ token: searchText }),
  errorComponent: ({ error }) => {
    // Only a link that is cut short leads nobody on. Without a network it can be tried again.
    if (!(error instanceof SearchParamError)) throw error;
    return <Navigate to="/auth/login" replace />;
  },
});
