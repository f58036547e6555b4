import { useApolloClient } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import type { SchemaForm } from "../../../ui/forms/useSchemaForm";
import { mergePeople } from "../audience/mergePeople";
import { toSegmentValues, type SegmentFormValues } from "./segmentFormSchema";
import {
  UserSegmentIdSettingsViewDocument,
  type UserSegmentIdSettingsViewQueryVariables,
} from "./UserSegmentIdSettingsView.generated";

const lists = ["includedUserIds", "excludedUserIds"] as const;
type Lists = Pick<SegmentFormValues, (typeof lists)[number]>;

/**
 * The people chosen by hand are stored as whole lists, which must not undo what somebody else has done
 * since. Gives the changed ones to store: as they are at this moment, with what was changed here.
 */
export const useChosenPeople = (
  form: SchemaForm<SegmentFormValues>,
  saved: SegmentFormValues,
  variables: UserSegmentIdSettingsViewQueryVariables,
) => {
  const client = useApolloClient();
  // What is saved may be read anew while people are being chosen: the choice began with these.
  const before = useRef(saved);
  useEffect(() => {
    for (const list of lists)
      if (form.getValues(list).join() === saved[list].join())
        before.current = { ...before.current, [list]: saved[list] };
  });

  return async (changed: Partial<Lists>): Promise<Partial<Lists>> => {
    if (!lists.some((list) => changed[list])) return {};
    const { data } = await client.query({
      query: UserSegmentIdSettingsViewDocument,
      variables,
      fetchPolicy: "no-cache",
    });
    const stored = data?.company?.userSegment;
    if (!stored) return {};
    const now = toSegmentValues(stored);
    return Object.fromEntries(
      lists.flatMap((list) => {
        const written = changed[list];
        return written ? [[list, mergePeople(written, before.current[list], now[list])]] : [];
      }),
    );
  };
};
