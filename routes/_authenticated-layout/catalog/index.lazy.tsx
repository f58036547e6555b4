/*
 * Puts the catalogue at its address. The component gets no props from the route.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { Catalog } from "../../../features/catalog/catalogue-page/Catalog";

export const Route = createLazyFileRoute("/_authenticated-layout/catalog/")({ component: Catalog });
