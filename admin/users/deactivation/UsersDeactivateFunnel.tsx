/*
 * Sets up the shared file import for deactivating people. It needs just a file and its mapping,
 * with no selection step before them, and passes no saveMapping.
 */
import { useTranslation } from "react-i18next";
import { FileImportFunnel, type FunnelProps } from "../import-funnels/FileImportFunnel";

/**
 * Kept outside the component so that renders share one array.
 */
const steps = ["import-file", "mapping"] as const;

/** Takes their access away from the people of a file. */
export const UsersDeactivateFunnel = (props: FunnelProps) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "components.UsersDeactivateFunnel" });
  return (
    <FileImportFunnel
      {...props}
      funnelType="deactivate"
      steps={steps}
      texts={{
        previous: t("cta.prev"),
        next: t("cta.next"),
        confirm: t("cta.confirm"),
        error: t("error"),
      }}
    />
  );
};
