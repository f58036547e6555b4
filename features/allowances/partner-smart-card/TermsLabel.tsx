import { Urls } from "../../../core/links/legalPages";
import { links } from "../../../core/settings/links";
import { OutsideLink } from "../../../ui/text/OutsideLink";
import { Translation } from "../../../ui/text/Translation";

export const TermsLabel = () => (
  <Translation
    i18nKey="sorewards:onboardingForm.fields.tos.label"
    components={{
      1: <OutsideLink href={links.APP_HELP_CARD_TERMS_URL} />,
      2: <OutsideLink href={Urls?.privacyPolicy} />,
    }}
  />
);
