/*
 * Shows a company's sign-in page in its own colour, logo and name, with the providers the loader
 * found. When loading or rendering fails, the error decides between the general screen and the one
 * for SSO.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { ScreenError } from "../../../frame/errors/ScreenError";
import { isNotLoaded } from "../../../frame/errors/isNotLoaded";
import { AuthCarouselLayout } from "../../../shell/sign-in/AuthCarouselLayout";
import { useCompanyColor } from "../../../shell/sign-in/useCompanyColor";
import { SsoPage } from "../../../shell/sso/SsoPage";
import { SsoError } from "../../../shell/sso/SsoError";

const CompanySso = () => {
  const { slug, companyPublic, providers } = Route.useLoaderData();
  // No optional chaining is needed here: the loader answers not found when there is no company.
  useCompanyColor(companyPublic.color);
  return (
    <AuthCarouselLayout companyLogo={companyPublic.logo} companyName={companyPublic.displayName}>
      <SsoPage slug={slug} providers={providers} />
    </AuthCarouselLayout>
  );
};

export const Route = createLazyFileRoute("/auth/sso/$slug")({
  component: CompanySso,
  // Nothing is wrong with the company's sign-in when only the network is away.
  errorComponent: ({ error }) =>
    isNotLoaded(error) ? <ScreenError error={error} /> : <SsoError error={error} />,
});
