/*
 * Shows the registration form inside the inviting company's layout. The company comes from the
 * loader, the e-mail address and token from the link's search.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { InvitationLayout } from "../../shell/sign-in/InvitationLayout";
import { RegisterPage } from "../../shell/sign-in/RegisterPage";
import { useCompanyColor } from "../../shell/sign-in/useCompanyColor";

const ClaimInvitation = () => {
  const { companyPublic } = Route.useLoaderData();
  const { email, token } = Route.useSearch();
  // Without a company the page still renders: colour, logo and name are then undefined.
  useCompanyColor(companyPublic?.color);
  return (
    <InvitationLayout companyLogo={companyPublic?.logo} companyName={companyPublic?.displayName}>
      <RegisterPage email={email} token={token} />
    </InvitationLayout>
  );
};

export const Route = createLazyFileRoute("/auth/claim-invitation")({
  component: ClaimInvitation,
});
