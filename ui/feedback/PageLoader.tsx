import { Loader } from "../controls/Loader";

/** Stands for a whole screen while it loads. */
export const PageLoader = () => (
  <div className="grid min-h-[60dvh] flex-1 place-items-center">
    <Loader />
  </div>
);
