import { useTranslation } from "react-i18next";
import { SeeMoreCollapsible } from "../../../ui/collapsibles/SeeMoreCollapsible";
import { Divider } from "../../../ui/controls/Divider";
import { Text } from "../../../ui/text/Text";

/** Which expenses an allowance pays back. */
export const AdvantageDetailReimbursementDetail = ({ text }: { text: string }) => {
  const { t } = useTranslation();
  return (
    <section>
      <Divider />
      <Text type="heading-4" as="h3" bold className="mb-2">
        {t("AdvantageDetailReimbursementDetail.title")}
      </Text>
      <SeeMoreCollapsible
        childKey="AdvantageDetailReimbursementDetail"
        height="50px"
        buttonProps={{ color: "neutral", fluid: true, size: "small", className: "mt-1" }}
      >
        <Text className="wrap-anywhere whitespace-pre-line">{text}</Text>
      </SeeMoreCollapsible>
    </section>
  );
};
