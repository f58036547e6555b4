/*
 * Puts the contact page at home/contact. The page gets no props from the route.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { ContactPage } from "../../../features/communication/points-of-contact/ContactPage";

export const Route = createLazyFileRoute("/_authenticated-layout/home/contact")({
  component: ContactPage,
});
