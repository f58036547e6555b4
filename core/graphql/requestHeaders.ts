import { positionKeys } from "../position/storedPosition";
import { isAdminRequest } from "./userMode";

/** What every request tells about the viewer, read at the moment it is sent. */
export const requestHeaders = (language: string): Record<string, string> => {
  const [latitude, longitude] = positionKeys.map((key) => localStorage.getItem(key));
  return {
    ...(typeof latitude === "string" && { "viewer-latitude": latitude }),
    ...(typeof longitude === "string" && { "viewer-longitude": longitude }),
    "admin-mode-enabled": String(isAdminRequest()),
    "Accept-Language": language,
  };
};
