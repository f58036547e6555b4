/** Page numbers left out: nothing to press. */
export const PaginationGap = () => (
  <span className="grid h-8 min-w-8 place-items-center text-body text-neutral-medium select-none">
    ...
  </span>
);
