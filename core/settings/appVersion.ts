import { satisfies, validate } from "compare-versions";
import { platform } from "../platform/bridge";
import { env } from "./env";

const comparator = /^(?:[<>]=?|=|\^|~)?\s*v?\d+(?:\.(?:\d+|[x*])){0,2}(?:-[\w.-]+)?$/i;
const isRange = (range: string) =>
  range.split("||").every((part) =>
    part
      .replaceAll(/([<>=^~])\s+/g, "$1")
      .trim()
      .split(/\s+(?:-\s+)?/)
      .every((one) => comparator.test(one)),
  );

export const versionSatisfies = (version: unknown, range: unknown): boolean =>
  typeof version === "string" &&
  typeof range === "string" &&
  validate(version) &&
  /^\d+\.\d+\.\d+/.test(version) &&
  isRange(range) &&
  satisfies(version, range);

/** Whether the phone app may go on running this version; a browser always has the newest one. */
export const getAppVersionStatus = async (): Promise<"sunset" | "deprecated" | undefined> => {
  if (platform() === "web") return undefined;
  const published = await (await fetch(`${env.APP_APP_URL}/env.json`)).json();
  if (versionSatisfies(env.APP_VERSION, published.APP_SUNSET_VERSIONS)) return "sunset";
  if (versionSatisfies(env.APP_VERSION, published.APP_DEPRECATED_VERSIONS)) return "deprecated";
  return undefined;
};
