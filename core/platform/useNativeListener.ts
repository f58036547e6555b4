import { useEffect, type DependencyList } from "react";
import { isMobileNative } from "./isMobileNative";

interface ListenerHandle {
  remove: () => Promise<void>;
}

/** Listens to the phone for as long as the caller shows; a browser has nothing to listen to. */
export const useNativeListener = (
  register: () => Promise<ListenerHandle>,
  dependencies: DependencyList,
) =>
  useEffect(() => {
    if (!isMobileNative()) return undefined;
    const registration = register();
    registration.catch((error: unknown) => console.error("No native listener:", error));
    // Also when it is still on its way.
    return () => void registration.then((handle) => handle.remove()).catch(() => undefined);
    // eslint-disable-next-line react/exhaustive-deps -- the caller names them
  }, dependencies);
