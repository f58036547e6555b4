import { isAdminRequest } from "./userMode";

/** What every request tells about the viewer, read at the moment it is sent. */
export const requestHeaders = (language: string): Record<string, string> => {
  const latitude = localStorage.getItem("userPosition:latitude");
  const longitude = localStorage.getItem("userPosition:longitude");
  return {
    ...(latitude !== null && { "viewer-latitude": latitude }),
    ...(longitude !== null && { "viewer-longitude": longitude }),
    "admin-mode-enabled": String(isAdminRequest()),
    "Accept-Language": language,
  };
};
