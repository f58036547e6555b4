/** The page to stay on when pages get another size: the same one, or the last there is. */
export const pageAfterResize = (pageIndex: number, totalCount: number, size: number): number =>
  Math.max(0, Math.min(pageIndex, Math.ceil(totalCount / size) - 1));
