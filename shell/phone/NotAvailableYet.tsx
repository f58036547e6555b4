/*
 * A centred message with a picture and a button to the offers, for pages that would otherwise have
 * nothing to show. It brings its own first-level heading, so the page around it shouldn't add
 * another.
 */
import { useTranslation } from "react-i18next";
import { ButtonLink } from "../../ui/controls/ButtonLink";
import { SparksImage } from "../../ui/pictures/pictures";
import { Text } from "../../ui/text/Text";

/** In place of an outside page whose address isn't set. */
export const NotAvailableYet = () => {
  // The prefix is put before each key, so "title" reads components.NotAvailableYet.title in the
  // core namespace.
  const { t } = useTranslation("core", { keyPrefix: "components.NotAvailableYet" });
  return (
    <div className="m-auto flex max-w-md flex-col items-center gap-2 px-6 py-12 text-center">
      <span className="mb-4 grid size-24 place-items-center rounded-full bg-primary-lightest">
        <img src={SparksImage} alt="" width={48} height={48} />
      </span>
      <Text type="heading-2" as="h1">
        {t("title")}
      </Text>
      <Text className="text-neutral-dark">{t("text")}</Text>
      <ButtonLink to="/discover" iconRight="ArrowRightOutline" className="mt-6">
        {t("offers")}
      </ButtonLink>
    </div>
  );
};
