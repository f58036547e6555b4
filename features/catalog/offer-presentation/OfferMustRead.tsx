/*
 * Shows an offer's conditions, given as HTML, in a box that is folded to 90px until the reader
 * opens it. An empty text isn't checked for here and would leave a box with just its heading, so
 * OfferInfos renders this only when there is a description.
 */
import { useTranslation } from "react-i18next";
import { SeeMoreCollapsible } from "../../../ui/collapsibles/SeeMoreCollapsible";
import { pin } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";
import { WysiwygViewer } from "../../../ui/wysiwyg/WysiwygViewer";

/** The offer's conditions. */
export const OfferMustRead = ({ html }: { html: string }) => {
  const { t } = useTranslation();
  return (
    <section className="rounded-lg bg-neutral-lightest px-4 py-3">
      <Text type="heading-4" as="h4" className="mb-1 flex items-center gap-2">
        <img src={pin} alt="" className="size-6" />
        {t("campaignDetails.offers.offer.toReadAbsolutely")}
      </Text>
      <SeeMoreCollapsible
        height="90px"
        labelClosed={t("common:buttons.seeMore")}
        buttonProps={{ variant: "ghost", size: "small", fluid: true, color: "neutral" }}
      >
        <WysiwygViewer content={html} className="text-caption" />
      </SeeMoreCollapsible>
    </section>
  );
};
