import { useSuspenseQuery } from "@apollo/client/react";
import type { Ref } from "react";
import { useTrackOnMount } from "../../../core/analytics/useTracking";
import type { InputHeader } from "../../../core/imports/inputHeaders";
import { importActionKey } from "../../../features/targeting/recipients-preview/analyticsLabels";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { QueryError } from "../../../ui/feedback/QueryError";
import type { FormHandle } from "../../../ui/forms/Form";
import { FieldsMappingStepDocument } from "./ImportFields.generated";
import type { ImportMapping, MappingDraft } from "./importMapping";
import { MappingLines } from "./MappingLines";
import type { UserImportKind } from "./userImportKind";

/** How a funnel's buttons send the step on screen. */
export type ImportStepHandle = FormHandle;

export interface FieldsMappingStepProps {
  inputHeaders: readonly InputHeader[];
  funnelType: UserImportKind;
  onSubmit: (values: { headers: ImportMapping }) => unknown;
  /** Hears by which field people are to be found. */
  setUidField?: (key: string) => void;
  /** What was chosen before one went back to the file. */
  earlier: MappingDraft | undefined;
  onChange: (draft: MappingDraft) => void;
  ref?: Ref<ImportStepHandle>;
}

/** Says which column of the file feeds which field of people. */
export const FieldsMappingStep = (props: FieldsMappingStepProps) => {
  const { id } = useSelectedCompany();
  useTrackOnMount("a_import_match-field-step_view", {
    import_type: importActionKey(props.funnelType),
  });
  const { data, refetch } = useSuspenseQuery(FieldsMappingStepDocument, {
    variables: { companyId: id },
    errorPolicy: "all",
  });
  if (!data?.company) return <QueryError onRetry={() => refetch()} />;
  return <MappingLines {...props} company={data.company} />;
};
