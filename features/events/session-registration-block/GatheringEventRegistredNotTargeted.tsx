import { useTranslation } from "react-i18next";
import { Alert } from "../../../ui/feedback/Alert";

/** Warns people who would not get back the places that they give up. */
export const GatheringEventRegistredNotTargeted = ({ className }: { className?: string }) => {
  const { t } = useTranslation("gathering");
  return (
    <Alert color="warning" className={className}>
      {t("components.gatheringEventRegistredNotTargeted.content")}
    </Alert>
  );
};
