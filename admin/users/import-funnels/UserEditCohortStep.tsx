import type { Ref } from "react";
import { useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { toast } from "../../../core/notices/toasts";
import { CohortUserField } from "../../../features/targeting/editor/CohortUserField";
import { importActionKey } from "../../../features/targeting/recipients-preview/analyticsLabels";
import { CohortUserPreview } from "../../../features/targeting/recipients-preview/CohortUserPreview";
import { CohortWarningBanner } from "../../../features/targeting/recipients-preview/CohortWarningBanner";
import { defaultCohortAdditionalFilters } from "../../../features/targeting/recipients-preview/defaultCohortAdditionalFilters";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Alert } from "../../../ui/feedback/Alert";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import type { ImportStepHandle } from "../import-fields/FieldsMappingStep";
import { useIsEmptyCohort } from "./useIsEmptyCohort";
import { userEditCohortStepSchema, type UserSelection } from "./userEditCohortStepSchema";

interface UserEditCohortStepProps {
  funnelType: "emails-edit" | "update";
  defaultValues: UserSelection;
  onSubmit: (values: UserSelection) => unknown;
  /** Goes on only with at least one person. */
  needsPeople?: boolean;
  ref?: Ref<ImportStepHandle>;
}

/** Whom a change is about, and how many they are. */
export const UserEditCohortStep = ({
  funnelType,
  defaultValues,
  onSubmit,
  needsPeople = false,
  ref,
}: UserEditCohortStepProps) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "components.UserEditCohortStep" });
  const { id: companyId } = useSelectedCompany();
  useTrackOnMount("a_import_user-group-step_view", { import_type: importActionKey(funnelType) });
  const form = useSchemaForm({
    validationSchema: userEditCohortStepSchema,
    defaultValues: { ...defaultValues, cohort: { ...defaultValues.cohort, companyId } },
  });
  const { cohort, frozen } = useWatch({ control: form.control }) as UserSelection;
  const isEmpty = useIsEmptyCohort();

  const submit = async (values: UserSelection) => {
    if (needsPeople && (await isEmpty(values.cohort))) toast.error(t("nobody"));
    else onSubmit(values);
  };

  return (
    <Form ref={ref} form={form} onValid={submit} className="flex flex-col gap-4">
      <HeldFields className="contents">
        <FormField name="cohort">
          <CohortUserField />
        </FormField>
      </HeldFields>
      <CohortUserPreview
        value={cohort}
        frozen={cohort.mode === "FILTER" && frozen === true}
        additionalFilters={defaultCohortAdditionalFilters(companyId)}
        exportFullUsers
        companyId={companyId}
        importType={funnelType}
        cohortExportFeature={funnelType === "emails-edit" ? "import_edit_mail" : "import_update"}
        whenEmpty={
          needsPeople && (
            <Alert color="danger" role="status">
              {t("nobody")}
            </Alert>
          )
        }
      />
      {!needsPeople && <CohortWarningBanner value={cohort} />}
    </Form>
  );
};
