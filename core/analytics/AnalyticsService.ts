import type { OverridedMixpanel } from "mixpanel-browser";
import { getDeviceInformation } from "../platform/device";
import { env } from "../settings/env";
import { serviceKey } from "../settings/serviceKey";

export type Properties = Record<string, unknown>;
export type AnalyticsUser = Properties & { user_id: string; company_id: string };
type Library = OverridedMixpanel;

const startLibrary = async (key: string): Promise<Library> =>
  (await import("./startLibrary")).startLibrary(key);

/** Product analytics. Without a key every operation does nothing; no failure reaches a screen. */
export class AnalyticsService {
  private static instance: AnalyticsService | undefined;

  static getInstance(): AnalyticsService {
    return (this.instance ??= new AnalyticsService(serviceKey(env.APP_MIXPANEL_KEY)));
  }

  readonly isEnabled: boolean;
  private library: Library | undefined;
  private readonly starting: Promise<Library | undefined>;

  private constructor(key: string | undefined) {
    this.isEnabled = Boolean(key);
    this.starting = key ? startLibrary(key).catch(() => undefined) : Promise.resolve(undefined);
    void this.starting.then((library) => {
      this.library = library;
    });
  }

  /** At once when the library is there, else in order as soon as it is. */
  private run(action: (library: Library) => void) {
    if (this.library) action(this.library);
    else if (this.isEnabled) void this.starting.then((library) => library && action(library));
  }

  identifyUser(user: AnalyticsUser) {
    this.run((library) => {
      library.identify(`${user.user_id}_${user.company_id}`);
      library.people.set(user);
    });
  }

  trackEvent(name: string, properties: Properties = {}, options?: Properties) {
    this.run((library) => library.track(name, properties, options));
  }

  registerProperties(properties: Properties) {
    this.run((library) => library.register(properties));
  }

  /** Forgets the person at once, then describes the device anew for the events of a visitor. */
  async reset() {
    if (!this.isEnabled) return;
    this.run((library) => library.reset());
    await this.registerDevice();
    this.run((library) => library.people.set({ user_id: "anonymous" }));
  }

  async registerDevice() {
    if (!this.isEnabled) return;
    const device = await getDeviceInformation();
    this.registerProperties({
      app_version: env.APP_VERSION,
      device_manufacturer: device.manufacturer,
      device_model: device.model,
      device_platform: device.platform,
      device_os_version: device.osVersion,
    });
  }
}
