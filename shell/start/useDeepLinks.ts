import { useRouter } from "@tanstack/react-router";
import { listenToOpenedLinks } from "../../core/platform/openedLinks";
import { useNativeListener } from "../../core/platform/useNativeListener";
import { deepLinkTarget } from "./deepLinkTarget";

/** Opens the page of a link that the phone hands over, in place of the current one. */
export const useDeepLinks = () => {
  const { history } = useRouter();
  useNativeListener(
    () =>
      listenToOpenedLinks((address) => {
        const target = deepLinkTarget(address);
        // Query and fragment may hold tokens and codes, and the monitoring reads the console.
        console.info("deeplink received", target?.replace(/[?#].*/s, ""));
        if (target) history.replace(target);
      }),
    [history],
  );
};
