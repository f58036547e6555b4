/*
 * Shows the assistant in a frame under the phone header, or NotAvailableYet when no address is
 * set.
 */
import { links } from "../../core/settings/links";
import { CompanyLogo } from "../../ui/pictures/CompanyLogo";
import { useSelectedCompany } from "../../frame/layout/AuthenticatedLayoutContext";
import { MobileAppHeader } from "../../frame/phone/MobileAppHeader";
import { MobileHeaderActions } from "../../frame/header/MobileHeaderActions";
import { NotAvailableYet } from "./NotAvailableYet";

/** The outside assistant, in a frame that fills the page. */
export const SmartNimoPage = () => {
  // The hidden heading follows the same condition as the frame, because NotAvailableYet has a
  // heading itself. The frame's referrer policy passes on the app's origin at most, without the
  // path.
  const { logoUrl } = useSelectedCompany();
  return (
    <>
      <title>SmartNimo · Plenvo</title>
      {links.APP_ASSISTANT_URL && <h1 className="sr-only">SmartNimo</h1>}
      <MobileAppHeader
        logo={<CompanyLogo logoUrl={logoUrl} fitPosition="left" />}
        links={<MobileHeaderActions />}
      />
      {links.APP_ASSISTANT_URL ? (
        <iframe
          title="Smartnimo"
          src={links.APP_ASSISTANT_URL}
          referrerPolicy="strict-origin"
          className="w-full flex-1 border-0"
        />
      ) : (
        <NotAvailableYet />
      )}
    </>
  );
};
