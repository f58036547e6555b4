/*
 * Returns a function that sends a new account and keeps the cached list of the viewer in step with
 * it. The update runs first on the optimistic answer and again on the real one; Apollo drops the
 * optimistic entry when the answer or an error arrives.
 */
import type { Reference } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { settleUnanswered } from "../../../core/graphql/settleUnanswered";
import { normalizeIban } from "../../../core/money/isValidIban";
import { useAuthenticatedUser } from "../../../frame/layout/AuthenticatedLayoutContext";
import {
  BankAccountRouteDocument,
  IbanCardFragmentDoc,
  useUserIbanCreateMutation,
} from "./TreasuryIBANs.generated";
import type { UserIbanValues } from "./useUserIbanCreateSchema";

/** Adds an account, which shows first in the list from the moment it is sent. */
export const useAddIban = () => {
  const viewer = useAuthenticatedUser();
  const client = useApolloClient();
  const [create] = useUserIbanCreateMutation({
    update: (cache, { data }) => {
      const added = data?.treasuryUserIbanCreate?.userIban;
      if (!added) return;
      const reference = cache.writeFragment({
        fragment: IbanCardFragmentDoc,
        fragmentName: "IbanCard",
        data: added,
      });
      // Changes the list only where the viewer's ibans are already cached; Apollo skips fields
      // that it does not hold.
      cache.modify<{ ibans: Reference[] }>({
        id: cache.identify({ __typename: "User", id: viewer.id }),
        fields: {
          // A list that was read anew after a lost answer has it already.
          ibans: (known = []) =>
            reference
              ? [reference, ...known.filter(({ __ref }) => __ref !== reference.__ref)]
              : known,
        },
      });
    },
  });

  // Compares in normalized form, as the typed IBAN may hold spaces or small letters. By default
  // readQuery leaves out optimistic data, so the entry shown while sending does not count as
  // listed.
  const isListed = (iban: string) =>
    client
      .readQuery({ query: BankAccountRouteDocument })
      ?.viewer?.ibans.some((known) => known.iban === normalizeIban(iban));

  return async ({ label: typed, ...input }: UserIbanValues) => {
    // The schema has trimmed the label, so a field of blanks arrives as "" and is sent as null.
    const label = typed || null;
    await settleUnanswered(
      () =>
        create({
          variables: { input: { ...input, label } },
          optimisticResponse: {
            treasuryUserIbanCreate: {
              __typename: "TreasuryUserIbanCreateOutput",
              userIban: {
                __typename: "TreasuryUserIban",
                id: crypto.randomUUID(),
                ownerName: input.ownerName,
                iban: normalizeIban(input.iban),
                label,
              },
            },
          },
        }),
      () => isListed(input.iban),
    );
  };
};
