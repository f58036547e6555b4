/*
 * Registers the article edit path without options; its component is attached by the lazy route.
 */
import { createFileRoute } from "@tanstack/react-router";

export const Route = createFileRoute(
  "/_authenticated-layout/admin/relation/articles/edit/$articleId",
)();
