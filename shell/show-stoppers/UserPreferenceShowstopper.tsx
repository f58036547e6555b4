import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Urls } from "../../core/links/legalPages";
import { Divider } from "../../ui/controls/Divider";
import { FormField } from "../../ui/forms/FormField";
import { Checkbox } from "../../ui/forms/inputs/Checkbox";
import { NewsletterNimo } from "../../ui/pictures/pictures";
import { OutsideLink } from "../../ui/text/OutsideLink";
import { Text } from "../../ui/text/Text";
import { Translation } from "../../ui/text/Translation";

interface UserPreferenceShowstopperProps {
  shouldShowCGU?: boolean;
  shouldShowGlobalNewsletter?: boolean;
  shouldShowPartnerNewsletter?: boolean;
  hideCguLabel?: boolean;
  /** The buttons, between the choices and the legal notice. */
  children: ReactNode;
}

const texts = "user:forms.userPreferenceShowstopper";

/** The consents of the form around it: `terms`, `globalNewsletter` and `partnerNewsletter`. */
export const UserPreferenceShowstopper = ({
  shouldShowCGU = false,
  shouldShowGlobalNewsletter = false,
  shouldShowPartnerNewsletter = false,
  hideCguLabel = false,
  children,
}: UserPreferenceShowstopperProps) => {
  const { t } = useTranslation("user", { keyPrefix: "forms.userPreferenceShowstopper" });
  const shouldShowNewsletters = shouldShowGlobalNewsletter || shouldShowPartnerNewsletter;
  const privacyPolicy = <OutsideLink href={Urls?.privacyPolicy} />;

  return (
    <div className="flex flex-col gap-4">
      {shouldShowCGU && (
        <div className="flex flex-col gap-3">
          {!hideCguLabel && <Text>{t("fields.cgu.label")}</Text>}
          <FormField name="terms">
            <Checkbox
              label={
                <Translation
                  i18nKey={`${texts}.fields.tos.label`}
                  components={{ a1: <OutsideLink href={Urls?.termsOfUse} />, a2: privacyPolicy }}
                />
              }
            />
          </FormField>
        </div>
      )}
      {shouldShowCGU && shouldShowNewsletters && <Divider top={1} bottom={1} />}
      {shouldShowNewsletters && (
        <section className="flex flex-col gap-3">
          <div className="flex items-center gap-4 rounded-xl bg-primary-lightest p-4">
            <img src={NewsletterNimo} alt="" width={88} height={88} className="shrink-0" />
            <div className="flex flex-col gap-1">
              <Text type="heading-4" as="h2">
                {t("communication.title")}
              </Text>
              <Text type="caption">
                <Translation i18nKey={`${texts}.communication.text`} />
              </Text>
            </div>
          </div>
          <Text semibold>{t("communication.wish")}</Text>
          {shouldShowGlobalNewsletter && (
            <FormField name="globalNewsletter">
              <Checkbox label={<Translation i18nKey={`${texts}.fields.newsletter.global`} />} />
            </FormField>
          )}
          {shouldShowPartnerNewsletter && (
            <FormField name="partnerNewsletter">
              <Checkbox label={<Translation i18nKey={`${texts}.fields.newsletter.partner`} />} />
            </FormField>
          )}
        </section>
      )}
      {children}
      <Text type="note" className="text-neutral-medium">
        {t("legal.info")}{" "}
        {Urls && (
          <Translation i18nKey={`${texts}.legal.knowMore`} components={{ a: privacyPolicy }} />
        )}
      </Text>
    </div>
  );
};
