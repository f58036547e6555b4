import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { holdValues } from "../../../ui/forms/holdValues";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import {
  toSegmentInput,
  userSegmentIdSettingsFormSchema,
  type SegmentFormValues,
} from "./segmentFormSchema";
import { UserSegmentForm } from "./UserSegmentForm";
import { useUserSegmentIdSettingsUpdateMutation } from "./UserSegmentIdSettingsView.generated";

interface SegmentSettingsFormProps {
  segmentId: string;
  /** The form follows it; what is being typed stays. */
  saved: SegmentFormValues;
}

export const SegmentSettingsForm = ({ segmentId, saved }: SegmentSettingsFormProps) => {
  const { t } = useTranslation("userSegment", { keyPrefix: "userSegmentIdSettingsView" });
  const company = useSelectedCompany();
  const client = useApolloClient();
  const [update] = useUserSegmentIdSettingsUpdateMutation();
  const form = useSchemaForm<SegmentFormValues>({
    validationSchema: userSegmentIdSettingsFormSchema(t),
    defaultValues: saved,
    values: saved,
    resetOptions: { keepDirtyValues: true },
  });

  const save = async (values: SegmentFormValues) => {
    const takeSaved = holdValues(form);
    const { data } = await update({
      variables: {
        companyId: company.id,
        userSegmentId: segmentId,
        input: toSegmentInput(values),
      },
    });
    if (!data?.userSegmentUpdate) throw new Error("The segment was not updated");
    takeSaved(values);
    const { cache } = client;
    cache.batch({
      update: () => {
        // Its members are computed anew, and it may stand elsewhere among the segments.
        cache.evict({ id: cache.identify({ __typename: "UserSegment", id: segmentId }) });
        cache.evict({ id: cache.identify(company), fieldName: "userSegments" });
        cache.gc();
      },
    });
    refetchShown(client, ["UserSegmentIdView"]);
  };

  return (
    <UserSegmentForm
      form={form}
      texts="userSegmentIdSettingsView"
      submitText={t("ctas.save")}
      failureText="An error occurred while updating the segment"
      staysAfterSaving
      onSubmit={save}
    />
  );
};
