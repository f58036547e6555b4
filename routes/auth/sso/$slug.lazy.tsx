import { createLazyFileRoute } from "@tanstack/react-router";
import { AuthCarouselLayout } from "../../../shell/sign-in/AuthCarouselLayout";
import { useCompanyColor } from "../../../shell/sign-in/useCompanyColor";
import { SsoPage } from "../../../shell/sso/SsoPage";
import { SsoError } from "../../../shell/sso/SsoError";

const CompanySso = () => {
  const { slug, companyPublic, providers } = Route.useLoaderData();
  useCompanyColor(companyPublic.color);
  return (
    <AuthCarouselLayout companyLogo={companyPublic.logo} companyName={companyPublic.displayName}>
      <SsoPage slug={slug} providers={providers} />
    </AuthCarouselLayout>
  );
};

export const Route = createLazyFileRoute("/auth/sso/$slug")({
  component: CompanySso,
  errorComponent: SsoError,
});
