/** The rows of cards run on to the edge of the window. */
export const homeColumnClass =
  "mx-auto flex w-full max-w-7xl flex-col gap-6 px-4 py-5 [--list-edge:1rem] md:px-8 md:py-8 md:[--list-edge:2rem] lg:gap-10";
