/*
 * Previews how many people, partners and children a filter reaches, and pages through the people
 * of a stored audience. The preview finds the people first and then counts the beneficiaries who
 * belong to them.
 */
import type { BeneficiaryRelationship, UsersArgsFilter } from "../../core/graphql/types.generated";
import type { PageArgs } from "../query/page";
import { pageOf } from "../query/page";
import type { Resolvers } from "../resolvers";
import { peopleMatching, peopleOf } from "./audience";
import { householdTest } from "./household";
import type { AudienceRecord } from "./records";

export const audienceResolvers: Resolvers = {
  Query: {
    previewGranteeCount: (_source, { filter }: { filter: UsersArgsFilter }, context) => {
      const { db, company } = context;
      // A set of ids makes the lookup for each beneficiary cheap. Without a company it is empty,
      // and all three counts are zero.
      const people = new Set(
        company ? peopleMatching(context, company.id, filter).map(({ id }) => id) : [],
      );
      const isCounted = householdTest(filter);
      const counted = db.beneficiaries.where((one) => people.has(one.userId) && isCounted(one));
      const count = (wanted: BeneficiaryRelationship) =>
        counted.filter(({ relationship }) => relationship === wanted).length;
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
