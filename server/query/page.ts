import { validationError } from "../errors";

export interface PageArgs {
  take?: number | null;
  skip?: number | null;
  /** Number of the page, from 1, of `limit` rows. */
  page?: number | null;
  limit?: number | null;
}

const defaultSize = 100;
const largestSize = 1000;

const wholeFrom = (least: number, name: string, value: number) => {
  if (value < least) throw validationError({ [name]: "min" });
  return value;
};

/** One page of a list, in the form that all lists of the schema share. */
export const pageOf = <Row>(rows: Row[], args: PageArgs = {}, largest = largestSize) => {
  const size = Math.min(wholeFrom(0, "take", args.take ?? args.limit ?? defaultSize), largest);
  const page = args.page == null ? null : wholeFrom(1, "page", args.page);
  const start = page === null ? wholeFrom(0, "skip", args.skip ?? 0) : (page - 1) * size;
  const nodes = rows.slice(start, start + size);
  return {
    totalCount: rows.length,
    nodes,
    edges: nodes.map((node, index) => ({ cursor: String(start + index), node })),
    pageInfo: {
      hasNextPage: start + size < rows.length,
      hasPreviousPage: start > 0 && rows.length > 0,
      page,
      totalPages: size === 0 ? null : Math.ceil(rows.length / size),
    },
  };
};
