import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { refreshList } from "../../../core/graphql/refreshList";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Page } from "../../../frame/layout/Page";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { useSegmentCreateViewMutation } from "./SegmentCreateView.generated";
import {
  newSegment,
  toSegmentInput,
  userSegmentCreateFormSchema,
  type SegmentFormValues,
} from "./segmentFormSchema";
import { UserSegmentForm } from "./UserSegmentForm";

export const SegmentCreateView = () => {
  const { t } = useTranslation("userSegment");
  const { t: formTexts } = useTranslation("userSegment", { keyPrefix: "userSegmentCreateForm" });
  const company = useSelectedCompany();
  const client = useApolloClient();
  const navigate = useNavigate();
  const [create] = useSegmentCreateViewMutation();
  const form = useSchemaForm<SegmentFormValues>({
    validationSchema: userSegmentCreateFormSchema(formTexts),
    defaultValues: newSegment,
  });

  const save = async (values: SegmentFormValues) => {
    const { data } = await create({
      variables: { input: { companyId: company.id, ...toSegmentInput(values) } },
    });
    const segment = data?.userSegmentCreate?.userSegment;
    if (!segment) throw new Error("The segment was not created");
    await refreshList(client, "userSegments");
    await navigate({ to: "/admin/segments/$segmentId", params: { segmentId: segment.id } });
  };

  return (
    <Page title={t("segmentCreateView.title")} backTo="/admin/segments" width="text">
      <UserSegmentForm
        form={form}
        texts="userSegmentCreateForm"
        submitText={formTexts("ctas.create")}
        failureText="An error occurred while creating the segment"
        onSubmit={save}
      />
    </Page>
  );
};
