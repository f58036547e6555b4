import { useTranslation } from "react-i18next";
import { links } from "../../../core/settings/links";
import { OutsideLink } from "../../../ui/text/OutsideLink";
import { Translation } from "../../../ui/text/Translation";

const examples = [0, 1, 2];

/** What counts as a mandatory subject. */
export const ConsentNote = () => {
  const { t } = useTranslation("communication", {
    keyPrefix: "forms.newsletterForm.fields.consentEnforcement.note",
  });
  return (
    <>
      {t("intro")}
      <ul className="list-disc pl-5">
        {examples.map((i) => (
          <li key={i}>
            <Translation
              i18nKey={`communication:forms.newsletterForm.fields.consentEnforcement.note.examples.${i}`}
              components={{ bold: <span className="font-semibold" /> }}
            />
          </li>
        ))}
        {links.APP_HELP_MANDATORY_COMMUNICATION_URL && (
          <li>
            <OutsideLink href={links.APP_HELP_MANDATORY_COMMUNICATION_URL}>
              {t("learnMore")}
            </OutsideLink>
          </li>
        )}
      </ul>
    </>
  );
};
