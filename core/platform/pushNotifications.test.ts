import { expect, test, vi } from "vitest";
import { followPushNotifications } from "./pushNotifications";

const calls: string[] = [];
const listeners: Record<string, (event: unknown) => void> = {};
vi.mock("@capacitor/push-notifications", () => ({
  PushNotifications: {
    addListener: async (name: string, listener: (event: unknown) => void) => {
      listeners[name] = listener;
    },
    checkPermissions: async () => ({ receive: "prompt" }),
    requestPermissions: async () => ({ receive: "granted" }),
    register: async () => void calls.push(`register, ${Object.keys(listeners).length} listeners`),
    removeAllListeners: async () => void calls.push("remove"),
  },
}));

const person = () => ({
  onToken: vi.fn(),
  onRefusal: vi.fn(),
  onReceived: vi.fn(),
  onTapped: vi.fn(),
});

test("one person's listeners are gone before the next one's begin", async () => {
  const stop = followPushNotifications(person());
  stop();
  const next = person();
  followPushNotifications(next);
  await expect
    .poll(() => calls)
    .toEqual(["register, 4 listeners", "remove", "register, 4 listeners"]);
  listeners.registration!({ value: "token" });
  listeners.pushNotificationActionPerformed!({ notification: { data: { articleId: "1" } } });
  expect(next.onToken).toHaveBeenCalledWith("token");
  expect(next.onTapped).toHaveBeenCalledWith({ articleId: "1" });
});
