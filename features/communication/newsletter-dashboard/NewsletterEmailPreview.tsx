import { useTranslation } from "react-i18next";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Button } from "../../../ui/controls/Button";
import { ProductLogoImage } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";
import { WysiwygViewer } from "../../../ui/wysiwyg/WysiwygViewer";
import { NewsletterContentCard } from "../newsletter-content-cards/NewsletterContentCard";
import type { NewsletterEmailPreviewFragment } from "./NewsletterDashboard.generated";

const Logo = () => {
  const { logoUrl, displayName } = useSelectedCompany();
  return (
    <img
      src={logoUrl ?? ProductLogoImage}
      alt={`${displayName ?? ""} logo`}
      className="mx-auto h-12 max-w-48 object-contain"
    />
  );
};

/** A still picture of the mail as it arrives: nothing in it can be used. */
export const NewsletterEmailPreview = ({
  newsletter,
}: {
  newsletter: NewsletterEmailPreviewFragment;
}) => {
  const { t } = useTranslation("communication", { keyPrefix: "components.newsletterEmailPreview" });
  const contents = newsletter.newsletterContentPagination.nodes.filter(
    ({ target }) => target?.__typename !== "SubventionDiscountAmount",
  );
  return (
    <div className="flex w-full max-w-[800px] flex-col gap-6 rounded-xl bg-neutral-lighter p-4 sm:p-8">
      <Logo />
      <WysiwygViewer
        content={newsletter.headlineHTML}
        className="rounded-xl bg-white p-5 wrap-anywhere sm:p-8"
      />
      {contents.map(({ id, target, targetType }) => (
        <NewsletterContentCard key={id} contentType={targetType} contentId={target?.id ?? id} />
      ))}
      <footer className="flex flex-col items-center gap-4 text-center">
        <Button disabled>{t("seeMore")}</Button>
        <Logo />
        <Text type="note" className="text-neutral-dark">
          {t("madeInPlenvo")}
        </Text>
        <Text type="note" className="text-neutral-dark underline">
          {t("unsubscribe")}
        </Text>
      </footer>
    </div>
  );
};
