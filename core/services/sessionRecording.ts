import { env } from "../settings/env";
import { serviceKey } from "../settings/serviceKey";
import { loadScript } from "./loadScript";

type Recorder = ((...command: unknown[]) => void) & { q?: unknown[] };

const scriptVersion = 6;
const siteId = Number.parseInt(serviceKey(env.APP_HOTJAR_SITE_ID) ?? "", 10);
const page = window as Window & {
  hj?: Recorder;
  _hjSettings?: { hjid: number; hjsv: number };
};
let isReady = false;

/** Recordings of visits. Nothing happens without a site id. */
export const sessionRecording = {
  isAvailable: !Number.isNaN(siteId),
  /** Once per page, however often the signed-in frame comes back. */
  initialise() {
    if (!this.isAvailable || page._hjSettings) return;
    const waiting: Recorder = (...command) => void (waiting.q ??= []).push(command);
    page.hj ??= waiting;
    page._hjSettings = { hjid: siteId, hjsv: scriptVersion };
    loadScript(`https://static.hotjar.com/c/hotjar-${siteId}.js?sv=${scriptVersion}`).onload =
      () => {
        isReady = true;
      };
  },
  isReady: () => isReady,
  identify: (userId: string, attributes: Record<string, unknown>) =>
    page.hj?.("identify", userId, attributes),
};
