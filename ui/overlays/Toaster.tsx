import { useEffect, useState, type ComponentType } from "react";
import { watchWaitingToasts } from "../../core/notices/toasts";

/**
 * The place of toasts. The part that draws them loads with the person's first press or key, so that
 * it is already there to say that the network isn't.
 */
export const Toaster = () => {
  const [List, setList] = useState<ComponentType>();

  useEffect(() => {
    let wanted = true;
    const load = () => {
      import("./ToastList")
        .then((module) => wanted && setList(() => module.default))
        // The toasts go on waiting: the next one, or the network's return, tries again.
        // As a second argument of `then`, a build would not tell this of a missing style sheet.
        .catch(() => undefined);
    };
    const stopWatching = watchWaitingToasts(load);
    const events = ["pointerdown", "keydown", "online"];
    for (const event of events) window.addEventListener(event, load, { once: true });
    return () => {
      wanted = false;
      stopWatching();
      for (const event of events) window.removeEventListener(event, load);
    };
  }, []);

  return List ? <List /> : null;
};
