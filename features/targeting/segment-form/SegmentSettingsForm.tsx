/*
 * Edits the name and the targets of a stored segment. A submit passes the values and the changed
 * fields through useCorrection, which is given a way to read what is stored now; the result goes
 * into the mutation, and the mutation's answer back into the form. Whether that succeeds or not,
 * the cached data that it may have outdated are evicted and the frame around the form is
 * refreshed.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { refetchShown } from "../../../core/graphql/refetchShown";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { holdValues } from "../../../ui/forms/holdValues";
import { useCorrection } from "../../../ui/forms/useCorrection";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import {
  toSegmentInput,
  toSegmentValues,
  userSegmentIdSettingsFormSchema,
  type SegmentFormValues,
} from "./segmentFormSchema";
import { UserSegmentForm } from "./UserSegmentForm";
import {
  UserSegmentIdSettingsViewDocument,
  useUserSegmentIdSettingsUpdateMutation,
} from "./UserSegmentIdSettingsView.generated";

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
  });
  // Shared by the fresh read and the update, so that both address the same segment.
  const segment = { companyId: company.id, userSegmentId: segmentId };
  // The read goes past the cache and leaves it unwritten: it gives the server's present state
  // without changing what other screens show. A missing segment is passed on as null or undefined.
  const correct = useCorrection(form, async () => {
    const { data } = await client.query({
      query: UserSegmentIdSettingsViewDocument,
      variables: segment,
      fetchPolicy: "no-cache",
    });
    const stored = data?.company?.userSegment;
    return stored && toSegmentValues(stored);
  });

  const refresh = () => {
    const { cache } = client;
    // In one batch, so that watching queries hear of the evictions once, when they are all done,
    // and not in between.
    cache.batch({
      update: () => {
        // Its members are computed anew, and it may stand elsewhere among the segments.
        cache.evict({ id: cache.identify({ __typename: "UserSegment", id: segmentId }) });
        // Named without arguments, the field is evicted for all of them, so no stored page or
        // search keeps the old order.
        cache.evict({ id: cache.identify(company), fieldName: "userSegments" });
        // Collects the objects that nothing refers to after the evictions.
        cache.gc();
      },
    });
    refetchShown(client, ["UserSegmentIdView"]);
  };

  const save = async (values: SegmentFormValues, changed: Partial<SegmentFormValues>) => {
    // Returns before the try, so an unchanged form neither sends anything nor clears the cache.
    if (!Object.keys(changed).length) return;
    // Taken before the first await, since the form can change while the requests run; the function
    // it returns gets the stored values at the end.
    const takeSaved = holdValues(form);
    try {
      const correction = await correct(values, changed);
      // Without a correction nothing is written, but the refresh in finally still takes place.
      if (!correction) return;
      const input = toSegmentInput(correction);
      const { data } = await update({ variables: { ...segment, input } });
      if (!data?.userSegmentUpdate) throw new Error("The segment was not updated");
      // The values come from the answer and not from the input, so the form receives what the
      // server has stored.
      takeSaved(toSegmentValues(data.userSegmentUpdate.userSegment));
    } finally {
      // Also after a failure: the answer alone may have been lost.
      refresh();
    }
  };

  return (
    <UserSegmentForm
      form={form}
      texts="userSegmentIdSettingsView"
      submitText={t("ctas.save")}
      failureText={t("error")}
      staysAfterSaving
      onSubmit={save}
    />
  );
};
