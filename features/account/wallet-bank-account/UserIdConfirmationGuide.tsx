import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { links } from "../../../core/settings/links";
import { Icon, type IconName } from "../../../ui/icons/Icon";
import {
  IdentityCardBlurry,
  IdentityCardReflects,
  IdentityCardTilted,
  IdentityCardTruncated,
} from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";
import { GuideLink } from "./GuideLink";

const papers = [
  "identityCard",
  "passport",
  "drivingLicense",
  "residencePermit",
] as const satisfies IconName[];

const faults = [
  ["withReflections", IdentityCardReflects],
  ["blurry", IdentityCardBlurry],
  ["truncated", IdentityCardTruncated],
  ["tilted", IdentityCardTilted],
] as const;

const panel = "flex gap-4 overflow-x-auto rounded-xl p-4 md:justify-around";
const entry = "flex w-32 shrink-0 flex-col items-center gap-2 text-center text-caption";

/** Which papers are taken, and what photos of them are refused for. */
export const UserIdConfirmationGuide = ({ className }: { className?: string }) => {
  const { t } = useTranslation("translation", { keyPrefix: "UserIdConfirmation" });
  const { track } = useTracking();
  return (
    <div className={className}>
      <Text type="heading-4">{t("acceptedDocuments.title")}</Text>
      {/* eslint-disable-next-line jsx-a11y/no-noninteractive-tabindex -- it scrolls, also by keyboard */}
      <ul tabIndex={0} className={`mt-3 mb-2 bg-neutral-lightest ${panel}`}>
        {papers.map((name) => (
          <li key={name} className={entry}>
            <Icon name={name} size="xxlarge" className="text-primary-dark" />
            {t(`acceptedDocuments.${name}`)}
          </li>
        ))}
      </ul>
      <GuideLink
        i18nKey="UserIdConfirmation.acceptedDocuments.moreInfo"
        href={links.APP_HELP_IDENTITY_DOCUMENTS_URL}
        onClick={() => track("u_account_bankdetails-identity-faq_click")}
      />
      <Text type="heading-4" className="mt-6">
        {t("errors.title")}
      </Text>
      {/* eslint-disable-next-line jsx-a11y/no-noninteractive-tabindex -- it scrolls, also by keyboard */}
      <ul tabIndex={0} className={`mt-3 mb-2 bg-error-lighter ${panel}`}>
        {faults.map(([name, picture]) => (
          <li key={name} className={entry}>
            <img
              src={picture}
              alt={t(`errors.${name}`)}
              className="h-20 w-32 rounded-lg object-cover"
            />
            {t(`errors.${name}`)}
          </li>
        ))}
      </ul>
      <GuideLink
        i18nKey="UserIdConfirmation.errors.moreInfo"
        href={links.APP_HELP_DOCUMENT_PHOTO_URL}
        onClick={() => track("u_account_bankdetails-photo-faq_click")}
      />
    </div>
  );
};
