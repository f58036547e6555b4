import { useApolloClient } from "@apollo/client/react";
import type { CohortUserValue } from "../../targeting/audience/cohortUserValue";
import { mergeList } from "../../../ui/forms/mergeList";
import { GatheringAdminEventUpdateAccessViewDocument } from "./EventAccessForm.generated";
import { gatheringAccessToFormValues } from "./gatheringAccessToFormValues";

/**
 * People invited by hand are stored as a whole list, which must not undo what somebody else has done
 * since. Gives the list to store: as it is at this moment, with what was changed in the form.
 */
export const useInvitedPeople = (gatheringId: string) => {
  const client = useApolloClient();
  return async (written: CohortUserValue, before: CohortUserValue): Promise<CohortUserValue> => {
    const isSameKind = ({ mode, isExclusionMode }: CohortUserValue) =>
      mode === "SELECT" && Boolean(isExclusionMode) === Boolean(written.isExclusionMode);
    if (!isSameKind(written) || !isSameKind(before)) return written;
    const { data } = await client.query({
      query: GatheringAdminEventUpdateAccessViewDocument,
      variables: { gatheringId },
      fetchPolicy: "no-cache",
    });
    const now = data?.gathering && gatheringAccessToFormValues(data.gathering).cohort;
    if (!now || !isSameKind(now)) return written;
    const idsOf = ({ userIds }: CohortUserValue) => userIds ?? [];
    return { ...written, userIds: mergeList(idsOf(written), idsOf(before), idsOf(now)) };
  };
};
