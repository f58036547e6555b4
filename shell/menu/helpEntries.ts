/*
 * Lists the entries of the help menu for employees and for administrators. An entry leads to a
 * page, an e-mail address or the support chat, depending on which fields it has. The links and the
 * chat's availability are read once, when the module is loaded.
 */
import { links } from "../../core/settings/links";
import { supportChat } from "../../core/services/supportChat";
import type { KitIconName } from "../../ui/icons/KitIcon";

export interface HelpEntry {
  name: string;
  icon: KitIconName;
  /** Without a page or an e-mail address it opens the support chat. */
  href?: string | undefined;
  email?: string | undefined;
  blank?: boolean;
  event: string;
  /**
   * Entries with a fixed path, such as sendIdea, leave this out, so a missing value has to be told
   * apart from false.
   */
  isShown?: boolean;
}

/**
 * Without an address this gives isShown false, which matters because an entry with neither href
 * nor email would otherwise count as one for the chat. With an address, the entry is shown and
 * opens in a new tab.
 */
const outside = (href: string | undefined) => ({ href, blank: true, isShown: !!href });
const supportEmail = links.APP_ADMIN_SUPPORT_EMAIL;

/** What a deployment has no address for isn't offered. */
export const helpEntries: Record<"user" | "admin", HelpEntry[]> = {
  user: [
    {
      name: "faq",
      icon: "QuestionOutline",
      event: "u_faq_help-menu_click",
      ...outside(links.APP_HELP_EMPLOYEES_URL),
    },
    {
      name: "contactUs",
      icon: "MessageOutline",
      event: "u_contact-us_need-help-leftmenu-button_click",
      isShown: supportChat.isAvailable,
    },
    {
      name: "sendIdea",
      icon: "LightbulbOutline",
      href: "/suggestion",
      event: "u_idea-submit_menu_click",
    },
  ],
  admin: [
    {
      name: "adminKit",
      icon: "SuitCase2Outline",
      event: "a_admin-kit_help-menu_click",
      ...outside(links.APP_ADMIN_KIT_URL),
    },
    {
      name: "faq",
      icon: "QuestionOutline",
      event: "a_faq_help-menu_click",
      ...outside(links.APP_HELP_ADMINS_URL),
    },
    {
      name: "contactPlenvo",
      icon: "MailOutline",
      email: supportEmail,
      event: "a_contact-us_help-menu_click",
      isShown: !!supportEmail,
    },
    {
      name: "sendIdea",
      icon: "LightbulbOutline",
      href: "/admin/suggestion",
      event: "a_idea-submit_menu_click",
    },
  ],
};
