/*
 * Lets an administrator choose a kind of file and requests it from the server. The chosen type
 * steers the rest of the form: its explanation, whether a year is asked for, and one extra option.
 * Submitting records the click, sends the request to a path built from the company, the type and
 * the other values, and reports the outcome in a toast. The file itself is never handled here.
 */
import { useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { restRequest } from "../../../core/rest/rest";
import { useNow } from "../../../core/timing/useNow";
import { Alert } from "../../../ui/feedback/Alert";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { Checkbox } from "../../../ui/forms/inputs/Checkbox";
import { ChoiceList } from "../../../ui/forms/inputs/ChoiceList";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { yearsSince } from "../dashboard-general-tab/periods";
import type { DashboardExportTabFragment } from "./DashboardExportRequests.generated";
import { exportFormSchema, type ExportFormValues } from "./exportFormSchema";
import { exportPath } from "./exportPath";
import { exportTypeNames, exportTypes } from "./exportTypes";

/** Asks for a file, which comes by mail. */
export const ExportForm = ({ company }: { company: DashboardExportTabFragment }) => {
  const { t } = useTranslation("adminDashboard", { keyPrefix: "components.DashboardExportTab" });
  const { track } = useTracking();
  // No type is chosen at first, so the explanation and the extra fields stay hidden; the messages
  // for a missing type or year are translated here and given to the schema.
  const form = useSchemaForm<ExportFormValues>({
    validationSchema: exportFormSchema({
      exportType: t("form.errors.exportType"),
      yearRequired: t("form.errors.yearRequired"),
    }),
    defaultValues: { exportType: null },
  });
  const now = useNow();
  // Watching this one field renders the form again when the type changes, which is what shows or
  // hides the fields below.
  const exportType = useWatch({ control: form.control, name: "exportType" });

  // Both failures share a title and differ in the sentence under it.
  const tellFailure = (reason: "alreadyExists" | "content") =>
    toast.error(
      <>
        <Text semibold>{t("toast.error.title")}</Text>
        {t(`toast.error.${reason}`)}
      </>,
    );
  const submit = async ({ exportType: type, ...values }: ExportFormValues) => {
    // The form's type allows null, so this check narrows it before the path is built.
    if (!type) return;
    // Types that need no year leave it undefined; tracking then gets an empty string.
    const year = values.year ?? "";
    // One year is chosen, so it is sent as both start and end. This happens before the request, so
    // failed attempts are counted as well.
    track("a_export_export-button_click", { export_type: type, end_year: year, start_year: year });
    try {
      await restRequest(exportPath(company.id, type, values));
      toast.success(t("toast.success"));
    } catch (error) {
      // An export that already exists gets its own message, and any other error falls to the
      // default one.
      matchApiError(error, {
        "export/already-exists": () => tellFailure("alreadyExists"),
        default: () => tellFailure("content"),
      });
    }
  };

  // The explanation's key comes from the type's text, except for BENEFICIARIES_PROOFS, which has a
  // key of its own. The years offered run from the company's creation, and the simplified option
  // belongs to GRAND_LIVRE alone.
  return (
    <Form id="export" form={form} onValid={submit} className="flex max-w-3xl flex-col gap-6">
      <FormField name="exportType" label={t("type")}>
        <ChoiceList
          items={exportTypeNames.map((value) => ({
            value,
            label: t(`types.${exportTypes[value].text}`),
          }))}
          className="grid sm:grid-cols-2 lg:grid-cols-3"
        />
      </FormField>
      {exportType && (
        <Alert color="primary" role="status">
          <Translation
            i18nKey={`adminDashboard:components.DashboardExportTab.explanations.${
              exportType === "BENEFICIARIES_PROOFS"
                ? "beneficiaryProofs"
                : exportTypes[exportType].text
            }`}
          />
        </Alert>
      )}
      {exportType && exportTypes[exportType].needsYear && (
        <FormField name="year" label={t("year")}>
          <NativeSelect
            className="w-50"
            placeholder={t("yearPlaceholder")}
            options={yearsSince(company.createdAt, now).map((year) => ({
              label: year,
              value: year,
            }))}
          />
        </FormField>
      )}
      {exportType === "GRAND_LIVRE" && (
        <FormField name="simplified">
          <Checkbox label={t("simplifiedExport")} />
        </FormField>
      )}
      <SubmitButton iconLeft="UploadOutline" className="self-start max-sm:w-full">
        {t("submit")}
      </SubmitButton>
    </Form>
  );
};
