/*
 * Registers the device's push token for the signed-in person and turns a tap on a notification
 * into a route. The effect starts only with a viewer id on a native phone; followPushNotifications
 * then calls back with tokens, errors and taps, and what it returns is handed to React as the
 * cleanup.
 */
import { useApolloClient } from "@apollo/client/react";
import { useRouter } from "@tanstack/react-router";
import { useEffect } from "react";
import { DeviceOs } from "../../core/graphql/types.generated";
import { getDeviceId } from "../../core/platform/device";
import { platform } from "../../core/platform/bridge";
import { isMobileNative } from "../../core/platform/isMobileNative";
import { followPushNotifications } from "../../core/platform/pushNotifications";
import { PushTokenUpsertDocument } from "./PushTokenUpsert.generated";
import { pushTarget } from "./pushTarget";
import type { Viewer } from "../../frame/session/routerContext";

/** Notifications of the signed-in person: this device's token for the API, and where a tap leads. */
export const usePushNotifications = (viewer: Viewer | undefined) => {
  const client = useApolloClient();
  const { history } = useRouter();
  // The effect depends on the id and not on the viewer object, so a viewer read anew with the same
  // id doesn't subscribe again.
  const viewerId = viewer?.id;

  useEffect(() => {
    if (!viewerId || !isMobileNative()) return undefined;

    const sendToken = async (pushToken: string) => {
      const deviceOS = platform() === "android" ? DeviceOs.Android : DeviceOs.Ios;
      // The monitoring reads the console: neither tokens nor messages may stand there.
      console.info("[notif]: registering device: ", deviceOS);
      const input = { pushToken, deviceId: (await getDeviceId()) || "", deviceOS };
      // A failed mutation rejects sendToken, and the catch in onToken logs it; without that catch
      // the rejection would go unhandled.
      await client.mutate({ mutation: PushTokenUpsertDocument, variables: { input } });
    };

    return followPushNotifications({
      onToken: (token) =>
        void sendToken(token).catch((error: unknown) =>
          console.error("[notif]: Device not registered: ", error),
        ),
      onRefusal: (error) => console.error("[notif]: Registration error: ", error),
      onReceived: () => console.info("[notif]: Push notification received"),
      onTapped: (data) => history.push(pushTarget(data)),
    });
  }, [viewerId, client, history]);
};
