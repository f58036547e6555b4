/*
 * Connects segments to the GraphQL API: what criteria can ask, the values that occur, the stored
 * segments with their members, a preview, and the two mutations. Definitions and values come from
 * the attributes of the company, the preview from the same reasons that later decide the members,
 * and changes go through the checks for creating and updating. Only reading a single segment can
 * bring its members up to date; lists show what is stored.
 */
import type {
  UserSegmentCreateInput,
  UserSegmentPreviewReason,
  UserSegmentPreviewReasonFilter,
  UserSegmentUpdateInput,
} from "../../../core/graphql/types.generated";
import { ApiError } from "../../errors";
import type { UserRecord } from "../../people/records";
import { listOf, type ListArgs } from "../../query/list";
import { pageOf, type PageArgs } from "../../query/page";
import { sortRows } from "../../query/sort";
import { textMatches } from "../../query/text";
import type { Resolvers } from "../../resolvers";
import { attributesOf } from "./attributes";
import { createSegment, updateSegment } from "./changes";
import { candidatesOf, keepCurrent, reasonsFor } from "./members";
import type { SegmentRecord, SegmentSelection } from "./records";

interface Company {
  id: string;
}

/**
 * Only the type of selection is required; the preview fills in what else is missing.
 */
interface PreviewArgs extends Partial<SegmentSelection>, ListArgs {
  selectionType: SegmentSelection["selectionType"];
  search?: string | null;
  reasons?: UserSegmentPreviewReasonFilter[] | null;
}

/** A person as segments show them. */
const companyRecord = ({
  id,
  companyId,
  membershipId,
  email,
  firstName,
  lastName,
}: UserRecord) => ({
  __typename: "UserCompanyRecord",
  id: membershipId,
  userId: id,
  companyId,
  email,
  firstName,
  lastName,
});

const count = (rows: { reason: UserSegmentPreviewReason }[], wanted: UserSegmentPreviewReason) =>
  rows.filter(({ reason }) => reason === wanted).length;

export const segmentResolvers: Resolvers = {
  Company: {
    // The labels follow the language of the viewer, while the ids do not depend on it.
    criteriaDefinitions: ({ id }: Company, _args, context) =>
      attributesOf(context, id, context.language).map(({ definition }) => definition),

    criteriaPossibleValues: (
      { id }: Company,
      { criteriaDefinitionId }: { criteriaDefinitionId: string },
      context,
    ) => {
      // The default language will do, since only the id and the reader are used here.
      const attribute = attributesOf(context, id).find(
        ({ definition }) => definition.id === criteriaDefinitionId,
      );
      if (!attribute) throw new ApiError("criteria-definition/not-found");
      const counts = new Map<string, number>();
      for (const user of candidatesOf(context, id)) {
        const value = attribute.read(user);
        // Only texts that are not empty are counted, so households and seniority offer no values.
        // Two people in "Lyon" and one without a worksite give a single entry with a count of 2.
        if (typeof value === "string" && value) counts.set(value, (counts.get(value) ?? 0) + 1);
      }
      return sortRows(
        [...counts].map(([value, people]) => ({ value, count: people })),
        { value: "ASC" },
      );
    },

    userSegments: ({ id }: Company, { search, ...args }: ListArgs & { search?: string }, { db }) =>
      listOf(
        db.userSegments.where(
          ({ companyId, name }) => companyId === id && (!search || textMatches([name], search)),
        ),
        args,
      ),

    userSegment: ({ id }: Company, { userSegmentId }: { userSegmentId: string }, context) => {
      const segment = context.db.userSegments.get(userSegmentId);
      // Covers an unknown id too, as undefined differs from every company id.
      if (segment?.companyId !== id) return null;
      // Computes the members again once the last computation is more than a minute old. A segment
      // whose computation is still pending is left to the scheduled run.
      keepCurrent(context, segment);
      return segment;
    },

    userSegmentPreview: ({ id }: Company, args: PreviewArgs, context) => {
      const { selectionType, criteria, includedUserIds, excludedUserIds, search, reasons } = args;
      // Works on the selection in the arguments and stores nothing, so a segment can be tried out
      // before it is saved.
      const people = reasonsFor(context, id, {
        selectionType,
        criteria: criteria ?? null,
        includedUserIds: includedUserIds ?? [],
        excludedUserIds: excludedUserIds ?? [],
      }).map(({ user, reason }) => ({ ...companyRecord(user), reason }));
      // Kept apart from people, because the counts by reason below must cover everybody and not
      // just those shown.
      const shown = people.filter(
        ({ reason, firstName, lastName, email }) =>
          (!reasons || reasons.includes("ALL") || reasons.includes(reason)) &&
          (!search || textMatches([firstName, lastName, email], search)),
      );
      // Reasons and search have already been applied, so any filter in the arguments is replaced
      // with null.
      const { totalCount, nodes } = listOf(sortRows(shown, { firstName: "ASC" }), {
        ...args,
        filter: null,
      });
      // The total follows what is shown, the other counts do not: with 10 people of whom 3 are
      // excluded, asking for EXCLUDED gives a total of 3, while the four counts still add up to
      // 10.
      return {
        totalCount,
        edges: nodes.map(({ reason, ...node }) => ({ reason, node })),
        includedCount: count(people, "INCLUDED"),
        excludedCount: count(people, "EXCLUDED"),
        matchedCount: count(people, "MATCHED"),
        notMatchedCount: count(people, "NOT_MATCHED"),
      };
    },
  },

  UserSegment: {
    // Pages through the stored members before looking up the people, so only the users of one page
    // are read.
    records: ({ members }: SegmentRecord, args: PageArgs, { db }) => {
      const { totalCount, nodes } = pageOf(members, args);
      return {
        totalCount,
        edges: nodes.flatMap(({ userId, insertedAt }) => {
          const user = db.users.get(userId);
          // A member whose user no longer exists is left out of the edges but still counts in the
          // total, so a page can be shorter than asked for.
          return user ? [{ insertedAt, node: companyRecord(user) }] : [];
        }),
      };
    },
  },

  Mutation: {
    userSegmentCreate: (_source, { input }: { input: UserSegmentCreateInput }, context) => ({
      userSegment: createSegment(input, context),
    }),

    userSegmentUpdate: (
      _source,
      {
        companyId,
        userSegmentId,
        input,
      }: { companyId: string; userSegmentId: string; input: UserSegmentUpdateInput },
      context,
    ) => {
      const segment = context.db.userSegments.get(userSegmentId);
      // A segment of another company is treated like one that does not exist, so the company named
      // must be the one that owns it.
      if (segment?.companyId !== companyId) throw new ApiError("user-segment/not-found");
      return { userSegment: updateSegment(segment, input, context) };
    },
  },
};
