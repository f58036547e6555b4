import type {
  HighlightCreateInput,
  HighlightPositionUpdateInput,
  HighlightTargetType,
} from "../../core/graphql/types.generated";
import { mayRead } from "../access/mayRead";
import { reaches } from "../access/reach";
import type { Entity } from "../collection";
import type { Context } from "../context";
import type { Database } from "../database";
import { ApiError } from "../errors";
import { listOf, type ListArgs } from "../query/list";
import type { Resolvers } from "../resolvers";
import {
  addHighlight,
  highlightOf,
  highlightsOf,
  highlightStage,
  type HighlightRecord,
} from "./highlights";

interface Found {
  record: Entity | undefined;
  companyId: string | null | undefined;
}

const ofCompany = (record: (Entity & { companyId: string | null }) | undefined): Found => ({
  record,
  companyId: record?.companyId,
});

/** Where each kind of target is kept. A domain whose records can be pinned adds its own. */
const targets: Partial<Record<HighlightTargetType, (db: Database, id: string) => Found>> = {
  ARTICLE: (db, id) => ofCompany(db.articles.get(id)),
  GATHERING: (db, id) => {
    const record = db.gatherings.get(id);
    return { record, companyId: record?.hostId };
  },
  COMPANY_DOCUMENT: (db, id) => ofCompany(db.companyDocuments.get(id)),
  COMPANY_FOLDER: (db, id) => ofCompany(db.companyFolders.get(id)),
  PUBLICATION: (db, id) => ofCompany(db.publications.get(id)),
};

const targetOf = ({ db }: Context, { targetType, targetId }: HighlightCreateInput) => {
  const find = targets[targetType];
  if (!find) throw new ApiError("not-implemented", `${targetType} cannot be pinned yet`);
  return find(db, targetId);
};

interface DeleteArgs {
  highlightId?: string | null;
  highlightableId?: string | null;
  highlightableType?: HighlightTargetType | null;
}

const shownTo = (context: Context) =>
  highlightsOf(context.db, context.company?.id).filter((highlight) => {
    const { record } = targetOf(context, highlight);
    return record && mayRead(context, record) && highlightStage(context, highlight) === "OPEN";
  });

const notFound = () => new ApiError("highlight/not-found", "Nothing to pin, or nothing pinned");

export const highlightResolvers: Resolvers = {
  Query: {
    highlightPagination: (_source, args: ListArgs, context) =>
      listOf(shownTo(context), args, {
        company: ({ companyId }) => context.db.companies.get(companyId),
      }),
  },

  Mutation: {
    highlightCreate: (_source, { input }: { input: HighlightCreateInput }, context) => {
      const { companyId } = targetOf(context, input);
      if (!companyId || !reaches(context, companyId)) throw notFound();
      return { highlight: addHighlight(context, companyId, input) };
    },
    /** The place is one among those that the administrator sees; what is hidden from them stays put. */
    highlightPositionUpdate: (
      _source,
      { highlightId, input }: { highlightId: string; input: HighlightPositionUpdateInput },
      context,
    ) => {
      const highlight = context.db.highlights.get(highlightId);
      if (!highlight || !reaches(context, highlight.companyId)) throw notFound();
      const others = (list: HighlightRecord[]) => list.filter(({ id }) => id !== highlightId);
      const next = others(shownTo(context))[Math.max(0, input.position)];
      const order = others(highlightsOf(context.db, highlight.companyId));
      order.splice(next ? order.indexOf(next) : order.length, 0, highlight);
      for (const [position, { id }] of order.entries())
        context.db.highlights.update(id, { position });
      return { highlight };
    },
    highlightDelete: (_source, args: DeleteArgs, context) => {
      const { highlightId, highlightableId: targetId, highlightableType: targetType } = args;
      const highlight =
        context.db.highlights.get(highlightId) ??
        (targetId && targetType ? highlightOf(context.db, { targetId, targetType }) : undefined);
      if (!highlight || !reaches(context, highlight.companyId)) throw notFound();
      context.db.highlights.remove(highlight.id);
      return { highlight };
    },
  },

  Highlight: {
    target: (highlight: HighlightRecord, _args, context) => targetOf(context, highlight).record,
  },
};
