import { useTranslation } from "react-i18next";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { MailingImage } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";

export const NewsletterCreateBlock = () => {
  const { t } = useTranslation("translation", { keyPrefix: "newsletter.admin.list.createBlock" });
  return (
    <section className="relative flex items-center justify-between gap-6 overflow-hidden rounded-xl bg-primary-lightest p-5 md:px-8 md:py-6">
      <div className="flex flex-col items-start gap-3">
        <Text type="heading-3" as="h2" bold>
          {t("title")}
        </Text>
        <Text as="p" className="text-neutral-dark">
          <Translation i18nKey="translation:newsletter.admin.list.createBlock.description" />
        </Text>
        <ButtonLink
          to="/admin/relation/mail/create"
          iconLeft="PlusCircleOutline"
          className="mt-1 max-sm:w-full"
        >
          {t("button.label")}
        </ButtonLink>
      </div>
      <div aria-hidden className="flex shrink-0 items-end max-lg:hidden">
        <img src={MailingImage} alt="" className="size-20 -rotate-12 opacity-60" />
        <img src={MailingImage} alt="" className="size-32" />
      </div>
    </section>
  );
};
