import { useApolloClient } from "@apollo/client/react";
import { MangopayBankAccountType } from "../../../core/graphql/types.generated";
import { refreshList } from "../../../core/graphql/refreshList";
import { useAuthenticatedUser } from "../../../frame/layout/AuthenticatedLayoutContext";
import type { BankAccountValues } from "./useBankAccountFormSchema";
import {
  useCreateMangopayIbanMutation,
  useUpdateMangopayIbanMutation,
} from "./WalletBankAccount.generated";

/** Registers a bank account, or changes the one with that id, and has every screen know it. Gives it as it is stored. */
export const useSaveBankAccount = (id: string | undefined) => {
  const client = useApolloClient();
  const { id: userId } = useAuthenticatedUser();
  const [create] = useCreateMangopayIbanMutation();
  const [update] = useUpdateMangopayIbanMutation();

  return async (input: BankAccountValues, changed: Partial<BankAccountValues>) => {
    try {
      if (id) {
        const variables = { mangopayBankAccountId: id, input: changed };
        return (await update({ variables })).data?.mangopayBankAccountUpdate?.mangopayBankAccount;
      }
      const variables = { userId, input: { ...input, type: MangopayBankAccountType.Iban } };
      return (await create({ variables })).data?.mangopayBankAccountCreate?.mangopayBankAccount;
    } finally {
      // After a failure too: another tab may have put another account in its place.
      await refreshList(client, "bankAccountsPagination");
    }
  };
};
