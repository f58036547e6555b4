import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { NimoQuestionImage } from "../../../ui/pictures/pictures";

export const CatalogMapError = ({ onRefresh }: { onRefresh: () => void }) => {
  const { t } = useTranslation("catalog");
  const texts = "components.CatalogMap.error";
  return (
    <EmptyState
      imgSrc={NimoQuestionImage}
      message={t(`${texts}.apiKeyNotFound`)}
      action={
        <Button variant="stroke" onClick={onRefresh}>
          {t(`${texts}.refreshPage`)}
        </Button>
      }
      className="m-auto"
    />
  );
};
