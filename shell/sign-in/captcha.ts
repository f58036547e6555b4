import solverUrl from "@cap.js/wasm/browser/cap_wasm_bg.wasm?url";
import type { Cap } from "@cap.js/widget";
import { env } from "../../core/settings/env";

/** Loads the proof-of-work captcha. Its solver comes from our own server, not from an outside one. */
const createCaptcha = async (): Promise<Cap> => {
  Object.assign(window, { CAP_CUSTOM_WASM_URL: solverUrl, CAP_SILENT: true });
  await import("@cap.js/widget");
  return new window.Cap({ apiEndpoint: `${env.APP_API_URL}/v1/captcha/` });
};

/** One captcha, from the form's first moment to its last. */
export const startCaptcha = () => {
  const loading = createCaptcha();
  // Whoever solves it hears of the failure.
  loading.catch(() => undefined);
  return {
    /** A token for one request; nothing when the captcha can't be solved. */
    solve: async (): Promise<string | undefined> => {
      try {
        const captcha = await loading;
        const result = await captcha.solve();
        captcha.reset();
        return result?.success ? result.token : undefined;
      } catch {
        return undefined;
      }
    },
    stop: () =>
      void loading.then(
        (captcha) => captcha.widget.remove(),
        () => undefined,
      ),
  };
};
