import { type ComponentType } from "react";
import { patientLazy } from "./patientLazy";

/**
 * A component whose code is on its way before it is drawn. Once it is there it is drawn at once, where
 * `lazy` alone would first show its placeholder. Give the result to `useState`: it must not change
 * while it is on the screen.
 */
export const loadAhead = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
): (() => ComponentType<Props>) => {
  const Late: ComponentType<Props> = patientLazy(load);
  let Component: ComponentType<Props> = Late;
  load().then(
    (module) => {
      Component = module.default;
    },
    // The failure shows where the component is drawn.
    () => undefined,
  );
  return () => Component;
};
