/*
 * Creates a segment from an empty form and moves on to its page. The saving is split into the two
 * functions given to useDraftOnce: one creates the segment and returns its id, the other writes
 * values to the segment of a given id. The fields and the display of failures belong to
 * UserSegmentForm, which calls save with valid values and expects it to reject when something went
 * wrong.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { refreshList } from "../../../core/graphql/refreshList";
import { useDraftOnce } from "../../../core/graphql/useDraftOnce";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Page } from "../../../frame/layout/Page";
import { useHoldTyped } from "../../../ui/forms/useHoldTyped";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { useSegmentCreateViewMutation } from "./SegmentCreateView.generated";
import {
  newSegment,
  toSegmentInput,
  userSegmentCreateFormSchema,
  type SegmentFormValues,
} from "./segmentFormSchema";
import { UserSegmentForm } from "./UserSegmentForm";
import { useUserSegmentIdSettingsUpdateMutation } from "./UserSegmentIdSettingsView.generated";

export const SegmentCreateView = () => {
  const { t } = useTranslation("userSegment");
  const { t: formTexts } = useTranslation("userSegment", { keyPrefix: "userSegmentCreateForm" });
  const company = useSelectedCompany();
  const client = useApolloClient();
  const navigate = useNavigate();
  const [create] = useSegmentCreateViewMutation();
  const [update] = useUserSegmentIdSettingsUpdateMutation();
  const form = useSchemaForm<SegmentFormValues>({
    validationSchema: userSegmentCreateFormSchema(formTexts),
    defaultValues: newSegment,
  });

  const holdTyped = useHoldTyped(form);
  // The id returned by the first function is what the second takes as userSegmentId, and what save
  // navigates to.
  const draft = useDraftOnce(
    async (values: SegmentFormValues) => {
      const { data } = await create({
        variables: { input: { companyId: company.id, ...toSegmentInput(values) } },
      });
      // An answer without the payload has to count as a failure: thrown, it reaches the catch in
      // UserSegmentForm, which tells the person.
      if (!data?.userSegmentCreate) throw new Error("The segment was not created");
      return data.userSegmentCreate.userSegment.id;
    },
    async (userSegmentId, values) => {
      const { data } = await update({
        variables: { companyId: company.id, userSegmentId, input: toSegmentInput(values) },
      });
      if (!data?.userSegmentUpdate) throw new Error("The segment was not corrected");
    },
  );

  const save = async (values: SegmentFormValues) => {
    // Called before the request, as typing may go on while it runs. The function it returns is
    // asked afterwards, and a true answer keeps the person on this screen.
    const keepTyped = holdTyped();
    try {
      const segmentId = await draft.store(values);
      if (!keepTyped()) await navigate({ to: "/admin/segments/$segmentId", params: { segmentId } });
    } finally {
      // Runs after a failure too, since a segment may have been created although its answer was
      // lost. It isn't awaited, so a slow refresh doesn't hold up the end of the submit.
      void refreshList(client, "userSegments");
    }
  };

  return (
    <Page title={t("segmentCreateView.title")} backTo="/admin/segments" width="text">
      <UserSegmentForm
        form={form}
        texts="userSegmentCreateForm"
        submitText={formTexts("ctas.create")}
        failureText={formTexts("error")}
        onSubmit={save}
      />
    </Page>
  );
};
