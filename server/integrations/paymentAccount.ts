import { randomUUID } from "node:crypto";
import type { Context } from "../context";
import type { CompanyRecord } from "../people/records";
import type { Resolvers } from "../resolvers";

const hour = 60 * 60 * 1000;

/** The account that receives what employees pay for events. Its owner activates it through a link. */
export const paymentAccountResolvers: Resolvers = {
  Company: {
    hasStripeAccount: ({ featureConfig }: CompanyRecord) =>
      featureConfig.gathering.isPaidGatheringEnabled,
  },
  Mutation: {
    companyStripeConnectedAccountLinkCreate: (_source, _args, { now }: Context) => ({
      stripeConnectedAccountLink: {
        url: `https://connect.stripe.example/setup/${randomUUID()}`,
        createdAt: now().toISOString(),
        expiresAt: new Date(now().getTime() + hour).toISOString(),
      },
    }),
  },
};
