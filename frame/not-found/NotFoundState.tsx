/*
 * Draws the not-found message with a picture, a link to the start page and a document title of its
 * own.
 */
import { useTranslation } from "react-i18next";
import { ButtonLink } from "../../ui/controls/ButtonLink";
import { NimoQuestionImage } from "../../ui/pictures/pictures";
import { Text } from "../../ui/text/Text";

export const NotFoundState = () => {
  // The prefix goes before each key: "title" is looked up as components.NotFoundState.title in the
  // core namespace.
  const { t } = useTranslation("core", { keyPrefix: "components.NotFoundState" });
  return (
    <div className="flex max-w-100 flex-col items-center gap-4 text-center">
      <title>{`${t("title")} · Plenvo`}</title>
      <img src={NimoQuestionImage} alt="Nimo Question" className="h-30" />
      <Text type="heading-1" as="h1" className="mt-2">
        {t("title")}
      </Text>
      <Text className="text-neutral-dark">{t("text")}</Text>
      <ButtonLink to="/" iconRight="ArrowRightOutline" className="mt-4">
        {t("cta")}
      </ButtonLink>
    </div>
  );
};
