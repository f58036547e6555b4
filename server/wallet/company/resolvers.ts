/*
 * Announces bank transfers into a company's wallet and reads that wallet back. A wallet is known
 * here by its companyId alone, from which the alias and the list of transfers are both worked out
 * on request.
 */
import type { MangopayBankwireDirectPayInCreateInput } from "../../../core/graphql/types.generated";
import { listOf, type ListArgs } from "../../query/list";
import type { Resolvers } from "../../resolvers";
import { aliasOf } from "./companyWallet";
import { declarePayIn } from "./payIns";

interface Wallet {
  companyId: string;
}

/** How a company puts money into its wallet. */
export const companyWalletResolvers: Resolvers = {
  Mutation: {
    mangopayBankwireDirectPayInCreate: (
      _source,
      {
        mangopayUserId,
        input,
      }: { mangopayUserId: string; input: MangopayBankwireDirectPayInCreateInput },
      context,
    ) => ({ mangopayBankwireDirectPayIn: declarePayIn(context, mangopayUserId, input) }),
  },

  MangopayWallet: {
    bankingAlias: ({ companyId }: Wallet) => aliasOf(companyId),
    // ISO date strings sort as dates, and comparing b with a puts the newest first. Sorting comes
    // before listOf so that its pages follow that order.
    mangopayBankwireDirectPayInPagination: ({ companyId }: Wallet, args: ListArgs, { db }) =>
      listOf(
        db.payIns
          .where((payIn) => payIn.companyId === companyId)
          .toSorted((a, b) => b.createdAt.localeCompare(a.createdAt)),
        args,
      ),
  },
};
