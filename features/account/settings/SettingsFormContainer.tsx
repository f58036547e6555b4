import { useTranslation } from "react-i18next";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { useUserSettingsQuery } from "./Settings.generated";
import { SettingsForm, type SettingsFormProps } from "./SettingsForm";
import { toSettingsValues } from "./settingsValues";

/** Reads what is stored before anything can be changed. */
export const SettingsFormContainer = (props: Pick<SettingsFormProps, "newsletters">) => {
  const { language } = useTranslation().i18n;
  // They may have been changed in another tab or by a link in an e-mail, so they are read anew as well.
  const { data, previousData, loading, refetch } = useUserSettingsQuery({
    fetchPolicy: "cache-and-network",
  });
  const viewer = (data ?? previousData)?.viewer;
  if (!viewer) return loading ? <PageLoader /> : <QueryError onRetry={() => refetch()} />;
  return (
    <SettingsForm
      {...props}
      userId={viewer.id}
      isSSODisabled={!viewer.isSSOEnabled}
      stored={toSettingsValues(viewer, language)}
    />
  );
};
