/** Dims the page below the header, and catches the presses meant for leaving the search. */
export const CatalogSearchOverlay = ({ onPress }: { onPress: () => void }) => (
  <div
    aria-hidden
    onClick={onPress}
    className="fixed inset-x-0 top-16 bottom-0 bg-neutral-darkest/50 transition-opacity duration-300 md:left-64 starting:opacity-0"
  />
);
