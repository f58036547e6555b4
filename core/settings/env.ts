import { isNativePlatform } from "../platform/bridge";
import { readPublished } from "./published";
import { parseSettings, type Settings } from "./settings";

export interface EnvConfig extends Settings {
  readonly APP_WEBHOOK_URL: string;
  readonly APP_SSO_WEBHOOK_URL: string;
}

const settings = readPublished(parseSettings);

type PlatformKey = "APP_WEBHOOK_URL" | "APP_SSO_WEBHOOK_URL";

/** The value for where the application runs: the phone app or a browser. */
const platformValue = (key: PlatformKey): string =>
  settings[`${key}_${isNativePlatform() ? "MOBILE" : "WEB"}`];

export const env: EnvConfig = {
  ...settings,
  get APP_WEBHOOK_URL() {
    return platformValue("APP_WEBHOOK_URL");
  },
  get APP_SSO_WEBHOOK_URL() {
    return platformValue("APP_SSO_WEBHOOK_URL");
  },
};

/** A switch is on only when its text is exactly "true". */
export const isOn = (value: string | undefined): boolean => value === "true";
