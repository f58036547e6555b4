/*
 * Renders the tabs of an allowance as links to the same page, so the open tab is held in the
 * address's search values and not in component state. The second tab appears just for a
 * SubventionFund that can be spent through reimbursement.
 */
import { useTranslation } from "react-i18next";
import { RouteTab } from "../../../ui/navigation/RouteTab";
import { RouteTabs } from "../../../ui/navigation/RouteTabs";
import type { AdvantageDetailFragment } from "./AllowanceDetail.generated";

export const AdvantageDetailTabs = ({
  subvention: { id, __typename, spendingModes },
}: {
  subvention: AdvantageDetailFragment["node"];
}) => {
  const { t } = useTranslation("translation", { keyPrefix: "AdvantageDetailTabs" });
  // The first link's search values are a subset of the second's, so without exact matching it
  // would count as active on both tabs.
  return (
    <RouteTabs className="justify-center">
      <RouteTab
        to="/advantages"
        search={{ subventionId: id, drawerName: "detail" }}
        activeOptions={{ exact: true }}
        resetScroll={false}
      >
        {t("detail")}
      </RouteTab>
      {__typename === "SubventionFund" && spendingModes?.includes("REIMBURSEMENT") && (
        <RouteTab
          to="/advantages"
          search={{ subventionId: id, drawerName: "detail", drawerTab: "reimbursement" }}
          resetScroll={false}
        >
          {t("reimbursements")}
        </RouteTab>
      )}
    </RouteTabs>
  );
};
