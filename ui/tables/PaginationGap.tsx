/** Page numbers left out: nothing to press. */
export const PaginationGap = () => (
  <span className="grid h-8 min-w-6 place-items-center text-body text-neutral-medium select-none sm:min-w-8">
    ...
  </span>
);
