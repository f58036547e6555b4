import type { Ref } from "react";
import { useWatch } from "react-hook-form";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import { CohortUserField } from "../../../features/targeting/editor/CohortUserField";
import { importActionKey } from "../../../features/targeting/recipients-preview/analyticsLabels";
import { CohortUserPreview } from "../../../features/targeting/recipients-preview/CohortUserPreview";
import { defaultCohortAdditionalFilters } from "../../../features/targeting/recipients-preview/defaultCohortAdditionalFilters";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import type { ImportStepHandle } from "../import-fields/FieldsMappingStep";
import { userEditCohortStepSchema, type UserSelection } from "./userEditCohortStepSchema";

interface UserEditCohortStepProps {
  funnelType: "emails-edit" | "update";
  defaultValues: UserSelection;
  onSubmit: (values: UserSelection) => unknown;
  ref?: Ref<ImportStepHandle>;
}

/** Whom a change is about, and how many they are. */
export const UserEditCohortStep = ({
  funnelType,
  defaultValues,
  onSubmit,
  ref,
}: UserEditCohortStepProps) => {
  const { id: companyId } = useSelectedCompany();
  useTrackOnMount("a_import_user-group-step_view", { import_type: importActionKey(funnelType) });
  const form = useSchemaForm({
    validationSchema: userEditCohortStepSchema,
    defaultValues: { ...defaultValues, cohort: { ...defaultValues.cohort, companyId } },
  });
  const { cohort, frozen } = useWatch({ control: form.control }) as UserSelection;
  return (
    <Form ref={ref} form={form} onValid={onSubmit} className="flex flex-col gap-4">
      <FormField name="cohort">
        <CohortUserField />
      </FormField>
      <CohortUserPreview
        value={cohort}
        frozen={cohort.mode === "FILTER" && frozen === true}
        additionalFilters={defaultCohortAdditionalFilters(companyId)}
        exportFullUsers
        companyId={companyId}
        importType={funnelType}
        cohortExportFeature={funnelType === "emails-edit" ? "import_edit_mail" : "import_update"}
      />
    </Form>
  );
};
