/*
 * Sends the yes or no to an import and reports how it went. Both confirm and cancel run send,
 * which tracks the click, awaits the mutation, shows a toast and then leaves for the list of
 * imports. A failure is turned into a toast and not passed on, so the refetch and the navigation
 * follow in that case too.
 */
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { errorText } from "../../../core/errors/errorText";
import { hasErrorCode, isNetworkFailure } from "../../../core/errors/graphqlErrors";
import { refetchShown } from "../../../core/graphql/refetchShown";
import type { ImportType } from "../../../core/graphql/types.generated";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { toast } from "../../../core/notices/toasts";
import { importActionKey } from "../../../features/targeting/recipients-preview/analyticsLabels";
import { useImportValidationMutation } from "./ImportRecap.generated";
import { UsersImportValidationErrorNotice } from "./UsersImportValidationErrorNotice";

/** Nothing is wrong with the file: somebody else was faster, or the connection is gone. */
const isNoFault = (error: unknown) =>
  hasErrorCode(error, "import/already-decided") || isNetworkFailure(error);

/** Applies or drops an import that waits for it. The history then shows what has come of it. */
export const useImportDecision = (id: string, type: ImportType) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "views.UsersImportRecapView" });
  const { track } = useTracking();
  const navigate = useNavigate();
  const [decide, { client, loading }] = useImportValidationMutation();

  const send = async (validate: boolean) => {
    track(
      validate
        ? "a_import_import-confirmation-button_click"
        : "a_import_import-cancel-button_click",
      { import_id: id, import_type: importActionKey(type) },
    );
    try {
      const { data } = await decide({ variables: { input: { id, validate } } });
      // Lands in the catch below: an answer without importValidation counts as a failure, even
      // though the call itself didn't throw.
      if (!data?.importValidation) throw new Error("The import was not decided");
      toast.success(t(validate ? "toast.confirmSuccess" : "toast.cancelSuccess"));
    } catch (error) {
      // Such an error is told in its own words; any other gets the validation notice after a
      // confirm and the general text after a cancel.
      if (isNoFault(error)) toast.error(errorText(error));
      else toast.error(validate ? <UsersImportValidationErrorNotice /> : t("error"));
    }
    refetchShown(client, ["DashboardImportTab"]);
    await navigate({ to: "/admin/dashboard/import" });
  };
  return { confirm: () => send(true), cancel: () => send(false), isDeciding: loading };
};
