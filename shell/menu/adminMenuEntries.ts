/*
 * Builds the administrators' menu as one flat, ordered list from the company's feature switches
 * and the deployment's links. A caption heads the links that follow it, up to the next caption,
 * and has only a name, while a link also has an icon, an address and an event.
 */
import type { AppMenuFragment } from "../../core/graphql/RootIndex.generated";
import { links } from "../../core/settings/links";
import type { KitIconName } from "../../ui/icons/KitIcon";

interface AdminMenuCaption {
  name: string;
}

interface AdminMenuLink extends AdminMenuCaption {
  icon: KitIconName;
  href: string;
  /**
   * Further paths of the same section: /admin/users takes in the pages whose path doesn't contain
   * /admin/users/dashboard.
   */
  aliases?: string[];
  blank?: boolean;
  /** What a click is called in the statistics. */
  event: string;
}

/** The administrators' sections, under their captions. The feature switches decide; who may open one is the guards' matter. */
export const adminMenuEntries = ({
  features,
  featureConfig,
}: AppMenuFragment): (AdminMenuCaption | AdminMenuLink)[] => {
  const { communication, subventions } = features;
  // A company without this configuration counts as having it switched off.
  const gathering = featureConfig?.gathering?.isEnabled ?? false;
  // Gives a list of one or none, so that spreading it adds the entry or leaves no gap. The entry
  // is built even when it isn't shown, which is why the services link needs a fallback for its
  // address.
  const when = (isShown: boolean, entry: AdminMenuCaption | AdminMenuLink) =>
    isShown ? [entry] : [];
  // The "application" caption needs at least one of its three links, so it doesn't stand alone.
  // With only subventions on, the list runs dashboard, application, subventions, organisation,
  // users, parameters, then services if its link is set.
  return [
    {
      name: "dashboard",
      icon: "GridOutline",
      href: "/admin/dashboard",
      event: "a_dashboard_menu_click",
    },
    ...when(communication || subventions || gathering, { name: "application" }),
    ...when(communication, {
      name: "communication",
      icon: "MegaphoneOutline",
      href: "/admin/relation",
      aliases: ["/admin/feed"],
      event: "a_communication_menu_click",
    }),
    ...when(subventions, {
      name: "subventions",
      icon: "PigOutline",
      href: "/admin/subventions",
      event: "a_benefits_menu_click",
    }),
    ...when(gathering, {
      name: "events",
      icon: "CalendarCheckOutline",
      href: "/admin/gathering",
      event: "a_gathering_menu_click",
    }),
    { name: "organisation" },
    {
      name: "users",
      icon: "UsersGroupOutline",
      href: "/admin/users/dashboard",
      aliases: ["/admin/users"],
      event: "a_users_menu_click",
    },
    {
      name: "parameters",
      icon: "GearSolid",
      href: "/admin/company",
      aliases: ["/admin/integrations"],
      event: "a_company_menu_click",
    },
    ...when(!!links.APP_ADMIN_SERVICES_URL, {
      name: "services",
      icon: "ShopOutline",
      href: links.APP_ADMIN_SERVICES_URL ?? "",
      blank: true,
      event: "a_admin-services-menu_click",
    }),
  ];
};
