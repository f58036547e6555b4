import { useTranslation } from "react-i18next";
import { FramePage } from "../../../frame/layout/FramePage";
import { FormFrame } from "../outside-forms/FormFrame";
import { TypeformUrls } from "./typeformUrls";

/** The form for ideas about the product, in the language of the interface. */
export const IdeaFrame = ({ form }: { form: "userIdea" | "adminIdea" }) => {
  const { t, i18n } = useTranslation("core");
  const urls = TypeformUrls[i18n.language === "en" ? "en" : "fr"];
  return (
    <FramePage title={t("components.appMenu.userItems.sendIdea")}>
      <FormFrame key={urls[form]} title="suggestion" address={urls[form]} />
    </FramePage>
  );
};
