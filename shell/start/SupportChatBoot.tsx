/*
 * Boots the support chat when mounted and renders nothing.
 */
import { bootSupportChat } from "../../core/services/bootSupportChat";
import { useMountEffect } from "../../core/timing/useMountEffect";

export const SupportChatBoot = () => {
  useMountEffect(bootSupportChat);
  return null;
};
