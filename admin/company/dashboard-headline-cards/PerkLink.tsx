import { useTranslation } from "react-i18next";
import { links } from "../../../core/settings/links";
import { ButtonAnchor } from "../../../ui/controls/ButtonLink";
import { OpenBox } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";

/** Invites to propose a negotiated perk, where there is a form for it. */
export const PerkLink = () => {
  const { t } = useTranslation("adminDashboard", { keyPrefix: "components.PerkLink" });
  if (!links.APP_PERK_FORM_URL) return null;
  return (
    <div className="my-2 flex flex-col gap-4 rounded-xl bg-primary-lightest p-4 md:flex-row md:items-center md:justify-between md:px-6">
      <div>
        <Text type="heading-4" as="h2" className="text-primary-dark">
          {t("title")}
        </Text>
        <Text className="mt-1">
          <Translation i18nKey="adminDashboard:components.PerkLink.content" />
        </Text>
      </div>
      <img src={OpenBox} alt="Open Box" className="h-20 max-xl:hidden" />
      <ButtonAnchor
        href={links.APP_PERK_FORM_URL}
        target="_blank"
        rel="noreferrer noopener"
        iconRight="ArrowRightOutline"
        className="shrink-0"
      >
        {t("cta")}
      </ButtonAnchor>
    </div>
  );
};
