import { createLazyFileRoute } from "@tanstack/react-router";
import { isNetworkFailure } from "../../../core/errors/graphqlErrors";
import { ConnectionLost } from "../../../frame/errors/ConnectionLost";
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
  // Nothing is wrong with the company's sign-in when only the network is away.
  errorComponent: ({ error }) =>
    isNetworkFailure(error) ? <ConnectionLost error={error} /> : <SsoError error={error} />,
});
