import { analyticsInstance } from "../analytics/useTracking";
import { forgetPosition } from "../position/storedPosition";
import { customerMessaging } from "../services/customerMessaging";
import { supportChat } from "../services/supportChat";

/** What the device and the outside services know of a person goes when another may come. */
export const forgetPerson = async (): Promise<void> => {
  forgetPosition();
  supportChat.shutdown();
  customerMessaging()?.reset?.();
  await analyticsInstance.reset().catch(() => {});
};
