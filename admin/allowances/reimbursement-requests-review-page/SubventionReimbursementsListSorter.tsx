/*
 * Offers two orders, newest first as DESC and oldest first as ASC, and passes the choice to
 * setSorter. It neither keeps nor shows the current order: the list holds it, starting from DESC.
 */
import { useTranslation } from "react-i18next";
import type { SortDirection } from "../../../core/graphql/types.generated";
import { Button } from "../../../ui/controls/Button";
import { ActionsMenu } from "../../../ui/overlays/ActionsMenu";

export const SubventionReimbursementsListSorter = ({
  setSorter,
}: {
  setSorter: (direction: SortDirection) => void;
}) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionReimbursementsListSorter" });
  return (
    <ActionsMenu
      trigger={
        <Button variant="ghost" color="neutral" size="small" iconRight="FilterOutline">
          {t("order")}
        </Button>
      }
      items={[
        { label: t("newest"), onSelect: () => setSorter("DESC") },
        { label: t("oldest"), onSelect: () => setSorter("ASC") },
      ]}
    />
  );
};
