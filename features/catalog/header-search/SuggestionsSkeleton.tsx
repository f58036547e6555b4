/** As high as the suggestions that it stands for. */
export const SuggestionsSkeleton = () => (
  <div className="animate-pulse" aria-hidden>
    {[1, 2, 3, 4].map((row) => (
      <div key={row} className="flex items-center gap-3 p-2">
        <div className="size-16 rounded-md md:size-12 bg-neutral-lighter" />
        <div className="flex h-19 flex-1 md:h-12 flex-col justify-center gap-2">
          <div className="h-4 w-1/2 rounded-sm bg-neutral-lighter" />
          <div className="h-3 w-1/3 rounded-sm bg-neutral-lighter" />
          <div className="h-5 w-24 rounded-full bg-neutral-lighter md:hidden" />
        </div>
      </div>
    ))}
  </div>
);
