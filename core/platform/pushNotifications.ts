import { isNativePlatform } from "./bridge";

interface PushListeners {
  onToken: (token: string) => void;
  onRefusal: (error: unknown) => void;
  onReceived: (data: unknown) => void;
  onTapped: (data: unknown) => void;
}

const start = async (listeners: PushListeners) => {
  const { PushNotifications: push } = await import("@capacitor/push-notifications");
  // Listening first, so that nothing is missed.
  await push.addListener("registration", ({ value }) => listeners.onToken(value));
  await push.addListener("registrationError", ({ error }) => listeners.onRefusal(error));
  await push.addListener("pushNotificationReceived", ({ data }) => listeners.onReceived(data));
  await push.addListener("pushNotificationActionPerformed", ({ notification }) =>
    listeners.onTapped(notification.data),
  );
  let { receive } = await push.checkPermissions();
  if (receive === "prompt") ({ receive } = await push.requestPermissions());
  if (receive === "granted") await push.register();
  else console.info("[notif]: User denied permissions!");
};

const stop = async () => {
  const { PushNotifications: push } = await import("@capacitor/push-notifications");
  await push.removeAllListeners();
};

// The service only knows all listeners at once: one person's end must come before the next start.
let turn = Promise.resolve();
const inTurn = (task: () => Promise<void>) => {
  turn = turn
    .then(task)
    .catch((error: unknown) => console.error("[notif]: Push service failed: ", error));
  return turn;
};

/** Asks the person and the push service, and hears from it until the returned end. */
export const followPushNotifications = (listeners: PushListeners) => {
  void inTurn(() => start(listeners));
  return () => void inTurn(stop);
};

/** Nobody is signed in any more: the phone stops showing that person's notifications. */
export const endPushNotifications = async () => {
  if (!isNativePlatform()) return;
  await inTurn(async () => {
    const { PushNotifications: push } = await import("@capacitor/push-notifications");
    await push.unregister();
  });
};
