import type { BeneficiaryRelationship, UsersArgsFilter } from "../../core/graphql/types.generated";
import type { PageArgs } from "../query/page";
import { pageOf } from "../query/page";
import type { Resolvers } from "../resolvers";
import { peopleMatching, peopleOf } from "./audience";
import type { AudienceRecord } from "./records";

export const audienceResolvers: Resolvers = {
  Query: {
    previewGranteeCount: (_source, { filter }: { filter: UsersArgsFilter }, context) => {
      const { db, company } = context;
      const people = new Set(
        company ? peopleMatching(context, company.id, filter).map(({ id }) => id) : [],
      );
      const accepted = db.beneficiaries.where(
        ({ status, userId }) => status === "ACCEPTED" && people.has(userId),
      );
      const count = (wanted: BeneficiaryRelationship) =>
        accepted.filter(({ relationship }) => relationship === wanted).length;
      return {
        userCount: people.size,
        partnerCount: count("PARTNER"),
        childrenCount: count("CHILD"),
      };
    },
  },

  CohortUser: {
    userPagination: (audience: AudienceRecord, page: PageArgs, context) =>
      pageOf(peopleOf(context, audience), page),
  },
};
