import i18next from "i18next";

const reasons: Partial<Record<number, string>> = {
  1: "permissionDenied",
  2: "positionUnavailable",
  3: "timeout",
};

const geolocationErrorMessage = (code: number): string =>
  i18next.t(`errors:geolocation.${reasons[code] ?? "unknown"}`);

const options: PositionOptions = {
  enableHighAccuracy: true,
  timeout: 10_000,
  maximumAge: 600_000,
};

/** Where the device is. It fails with a message for the person. */
export const getCurrentPosition = (): Promise<GeolocationPosition> =>
  new Promise((resolve, reject) => {
    // Browsers have none on pages that aren't secure.
    const service = navigator.geolocation as Geolocation | undefined;
    if (service)
      service.getCurrentPosition(
        resolve,
        ({ code }) => reject(new Error(geolocationErrorMessage(code))),
        options,
      );
    else reject(new Error(i18next.t("errors:geolocation.notSupported")));
  });
