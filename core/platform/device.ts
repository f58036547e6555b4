import { platform } from "./bridge";
import { browserId } from "./browserId";

interface DeviceInformation {
  manufacturer: string;
  model: string;
  platform: string;
  operatingSystem: string;
  osVersion: string;
  webViewVersion: string;
  iOSVersion?: number;
  androidSDKVersion?: number;
}

/** What the device says of itself; the bridge's module loads when it is first asked. */
export const getDeviceInformation = async (): Promise<DeviceInformation> => {
  const { Device } = await import("@capacitor/device");
  const info = await Device.getInfo();
  return { ...info, platform: platform() };
};

/** A lasting identifier of this installation. */
export const getDeviceId = async (): Promise<string> => {
  const known = browserId();
  if (known) return known;
  const { Device } = await import("@capacitor/device");
  return (await Device.getId()).identifier;
};
