import { useTranslation } from "react-i18next";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { FileImportFunnel, type FunnelProps } from "./FileImportFunnel";
import { useUsersImportationFunnelMutation } from "./ImportFunnels.generated";

const steps = ["import-file", "mapping"] as const;

/** Adds people, or brings all that is known of them up to date. */
export const UsersImportationFunnel = (props: FunnelProps & { funnelType: "add" | "upsert" }) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "components.UsersImportationFunnel" });
  const { id: companyIdData } = useSelectedCompany();
  const [save] = useUsersImportationFunnelMutation();
  return (
    <FileImportFunnel
      {...props}
      steps={steps}
      texts={{
        previous: t("cta.prev"),
        next: t("cta.next"),
        confirm: t("cta.confirm"),
        error: t("error"),
      }}
      saveMapping={(importMapping) =>
        save({ variables: { companyIdData, companyUpdateData: { importMapping } } })
      }
    />
  );
};
