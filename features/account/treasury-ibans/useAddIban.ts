import type { Reference } from "@apollo/client";
import { normalizeIban } from "../../../core/money/isValidIban";
import { useAuthenticatedUser } from "../../../frame/layout/AuthenticatedLayoutContext";
import { IbanCardFragmentDoc, useUserIbanCreateMutation } from "./TreasuryIBANs.generated";
import type { UserIbanValues } from "./useUserIbanCreateSchema";

/** Adds an account, which shows first in the list from the moment it is sent. */
export const useAddIban = () => {
  const viewer = useAuthenticatedUser();
  const [create] = useUserIbanCreateMutation({
    update: (cache, { data }) => {
      const added = data?.treasuryUserIbanCreate?.userIban;
      if (!added) return;
      const reference = cache.writeFragment({
        fragment: IbanCardFragmentDoc,
        fragmentName: "IbanCard",
        data: added,
      });
      cache.modify<{ ibans: Reference[] }>({
        id: cache.identify({ __typename: "User", id: viewer.id }),
        fields: { ibans: (known = []) => (reference ? [reference, ...known] : known) },
      });
    },
  });

  return ({ label: typed, ...input }: UserIbanValues) => {
    const label = typed || null;
    return create({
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
    });
  };
};
