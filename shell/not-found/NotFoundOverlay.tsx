import { NotFoundState } from "../../frame/not-found/NotFoundState";

/** Covers whatever is there: an unknown address has no menus of its own. */
export const NotFoundOverlay = () => (
  <main className="fixed inset-0 z-40 grid place-items-center overflow-y-auto bg-white p-6">
    <NotFoundState />
  </main>
);
