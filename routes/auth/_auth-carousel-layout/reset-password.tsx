import { createFileRoute, Navigate } from "@tanstack/react-router";
import * as z from "zod/mini";
import { searchText } from "../../../core/links/searchText";

export const Route = createFileRoute("/auth/_auth-carousel-layout/reset-password")({
  validateSearch: z.object({ token: searchText }),
  errorComponent: () => <Navigate to="/auth/login" replace />,
});
