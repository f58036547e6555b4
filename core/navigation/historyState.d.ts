import "@tanstack/react-router";

declare module "@tanstack/react-router" {
  interface HistoryState {
    /** The page that led here, for the way back. */
    from?: string;
  }
}
