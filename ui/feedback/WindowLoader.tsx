import { Loader } from "../controls/Loader";

/** Stands for the whole window, where the page's own first loader was: nothing jumps between them. */
export const WindowLoader = () => (
  <div className="fixed inset-0 grid place-items-center">
    <Loader />
  </div>
);
