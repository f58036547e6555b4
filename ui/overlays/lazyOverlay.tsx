import { createElement, Suspense, useState, type ComponentType } from "react";
import { patientOverlay } from "../../core/timing/patientLazy";

/** An overlay whose code loads when it first opens, and which stays for its closing animation. */
export const lazyOverlay = <Props extends { opened: boolean }>(
  load: () => Promise<{ default: ComponentType<Props> }>,
) => {
  const Panel: ComponentType<Props> = patientOverlay(load);
  return function Overlay(props: Props) {
    const [used, setUsed] = useState(props.opened);
    if (props.opened && !used) setUsed(true);
    return used ? <Suspense fallback={null}>{createElement(Panel, props)}</Suspense> : null;
  };
};
