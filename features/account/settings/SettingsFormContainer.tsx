import { useTranslation } from "react-i18next";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { useUserSettingsQuery } from "./Settings.generated";
import { SettingsForm, type SettingsFormProps } from "./SettingsForm";
import { toSettingsValues } from "./settingsValues";

/** Reads what is stored before anything can be changed. */
export const SettingsFormContainer = (
  props: Pick<SettingsFormProps, "isSuspended" | "newsletters">,
) => {
  const { language } = useTranslation().i18n;
  const { data, loading, refetch } = useUserSettingsQuery();
  const viewer = data?.viewer;
  if (!viewer) return loading ? <PageLoader /> : <QueryError onRetry={() => refetch()} />;
  return (
    <SettingsForm
      {...props}
      userId={viewer.id}
      isSSODisabled={!viewer.isSSOEnabled}
      defaultValues={toSettingsValues(viewer, language)}
    />
  );
};
