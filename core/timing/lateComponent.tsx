import { createElement, useEffect, useState, type ComponentType } from "react";

/**
 * Something beside the screens that the first one doesn't wait for. When its code can't be had, the
 * application goes on without it.
 */
export const lateComponent = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  function Late(props: Props) {
    const [Loaded, setLoaded] = useState<ComponentType<Props>>();
    useEffect(() => {
      load().then(
        (component) => setLoaded(() => component),
        (error: unknown) => console.warn("Going on without a part:", error),
      );
    }, []);
    return Loaded ? createElement(Loaded, props) : null;
  };
