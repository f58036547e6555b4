import { env } from "../settings/env";

/** Whether this is the phone app's build. */
export const isMobileNative = (): boolean => env.APP_IS_MOBILE_NATIVE;
