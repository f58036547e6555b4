/*
 * Puts the company code form below login. This static path wins over the catch-all route.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { CompanyCodeForm } from "../../../../shell/sso/CompanyCodeForm";

export const Route = createLazyFileRoute("/auth/_auth-carousel-layout/login/company-code")({
  component: CompanyCodeForm,
});
