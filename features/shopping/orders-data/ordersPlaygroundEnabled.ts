import { env, isOn } from "../../../core/settings/env";

/** Developers may try the orders page with groups of their own making. */
export const ordersPlaygroundEnabled = isOn(env.APP_ORDERS_V2_PLAYGROUND_ENABLED);
