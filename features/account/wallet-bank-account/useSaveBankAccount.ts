import { useApolloClient } from "@apollo/client/react";
import { MangopayBankAccountType } from "../../../core/graphql/types.generated";
import { refreshList } from "../../../core/graphql/refreshList";
import { useAuthenticatedUser } from "../../../frame/layout/AuthenticatedLayoutContext";
import type { BankAccountValues } from "./useBankAccountFormSchema";
import {
  useCreateMangopayIbanMutation,
  useUpdateMangopayIbanMutation,
} from "./WalletBankAccount.generated";

/** Registers a bank account, or changes the one with that id, and has every screen know it. */
export const useSaveBankAccount = (id: string | undefined) => {
  const client = useApolloClient();
  const { id: userId } = useAuthenticatedUser();
  const [create] = useCreateMangopayIbanMutation();
  const [update] = useUpdateMangopayIbanMutation();

  return async (input: BankAccountValues) => {
    try {
      await (id
        ? update({ variables: { mangopayBankAccountId: id, input } })
        : create({
            variables: { userId, input: { ...input, type: MangopayBankAccountType.Iban } },
          }));
    } finally {
      // After a failure too: another tab may have put another account in its place.
      await refreshList(client, "bankAccountsPagination");
    }
  };
};
