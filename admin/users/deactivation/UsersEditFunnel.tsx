/*
 * Sets up the shared file import for updating existing people. Unlike deactivation, it begins with
 * a selection step and also supplies a function that saves the mapping to the selected company.
 */
import { useTranslation } from "react-i18next";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { FileImportFunnel, type FunnelProps } from "../import-funnels/FileImportFunnel";
import { useUsersEditFunnelMutation } from "./Deactivation.generated";

const steps = ["selection", "import-file", "mapping"] as const;

/** Changes some fields of people who are there, and nothing else of them. */
export const UsersEditFunnel = (props: FunnelProps) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "components.UsersEditFunnel" });
  // The mapping is stored on this company, not on the people being edited, and the update names no
  // other company field.
  const { id: companyIdData } = useSelectedCompany();
  const [save] = useUsersEditFunnelMutation();
  return (
    <FileImportFunnel
      {...props}
      funnelType="update"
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
