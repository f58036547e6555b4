import { useApolloClient } from "@apollo/client/react";
import { MangopayBankAccountType } from "../../../core/graphql/types.generated";
import { refreshList } from "../../../core/graphql/refreshList";
import { normalizeIban } from "../../../core/money/isValidIban";
import { useAuthenticatedUser } from "../../../frame/layout/AuthenticatedLayoutContext";
import { useCorrection } from "../../../ui/forms/useCorrection";
import type { SchemaForm } from "../../../ui/forms/useSchemaForm";
import { toBankAccountValues, type BankAccountValues } from "./useBankAccountFormSchema";
import {
  useCreateMangopayIbanMutation,
  UserBankAccountDocument,
  useUpdateMangopayIbanMutation,
} from "./WalletBankAccount.generated";

/**
 * Registers a bank account, or changes the one in use, and has every screen know it. Gives it as it is
 * stored, and nothing when it was changed elsewhere meanwhile.
 */
export const useSaveBankAccount = (form: SchemaForm<BankAccountValues>, hasAccount: boolean) => {
  const client = useApolloClient();
  const { id: userId } = useAuthenticatedUser();
  const [create] = useCreateMangopayIbanMutation();
  const [update] = useUpdateMangopayIbanMutation();

  const read = async () => {
    const { data } = await client.query({
      query: UserBankAccountDocument,
      fetchPolicy: "no-cache",
    });
    const stored = data?.viewer?.mangopayUser?.bankAccountsPagination.nodes[0];
    // The first one may have been registered meanwhile: elsewhere, or here by a try whose answer was lost.
    return stored || !hasAccount ? { id: stored?.id, ...toBankAccountValues(stored) } : undefined;
  };
  const correct = useCorrection(form, read, {
    IBAN: { inputOf: normalizeIban, merge: () => undefined },
  });

  const store = async (values: BankAccountValues, changed: Partial<BankAccountValues>) => {
    const account = await correct(values, changed);
    if (!account) return undefined;
    const { id, ...input } = account;
    const saved = id
      ? (await update({ variables: { mangopayBankAccountId: id, input } })).data
          ?.mangopayBankAccountUpdate
      : (
          await create({
            variables: { userId, input: { ...input, type: MangopayBankAccountType.Iban } },
          })
        ).data?.mangopayBankAccountCreate;
    if (!saved) throw new Error("No bank account came back");
    return saved.mangopayBankAccount;
  };

  return (...entry: Parameters<typeof store>) =>
    // After a failure too: another tab may have put another account in its place.
    store(...entry).finally(() => refreshList(client, "bankAccountsPagination"));
};
