/*
 * Lays out the side menu from top to bottom: the logo as a link to the start page, the switch
 * between the modes, the scrolling entries and the help menu. The mode from the context picks the
 * link's target, the entries and the kind of help, while the company's record gives the logo and
 * the colour.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { useUserModeContext } from "../../core/graphql/UserModeContext";
import type { AppMenuFragment } from "../../core/graphql/RootIndex.generated";
import { cn } from "../../ui/cn";
import { CompanyLogo } from "../../ui/pictures/CompanyLogo";
import { readableTextOn } from "../../ui/theme/customisationColor";
import { usePermissions } from "../guards/usePermissions";
import { AdminMenu } from "./AdminMenu";
import { AdminModeToggle } from "./AdminModeToggle";
import { AppMenuUserItems } from "./AppMenuUserItems";
import { HelpMenu } from "./HelpMenu";
import { menuColor } from "./menuColor";
import { useOverflow } from "./useOverflow";

interface SideMenuProps {
  company: AppMenuFragment;
  /**
   * The nav sets flex-col but no display, so the caller's classes have to make it a flex box;
   * otherwise the entries in the middle can't shrink and scroll.
   */
  className?: string;
}

export const SideMenu = ({ company, className }: SideMenuProps) => {
  const { t } = useTranslation("core");
  const { isUserMode } = useUserModeContext();
  const { hasAnyPermission } = usePermissions();
  // The ref belongs on the scrolling block. While its content is too long, the help block under it
  // casts a shadow upwards.
  const { ref, isOverflowing } = useOverflow();
  // The text colour is worked out from this same value, so the two change together. The help block
  // sets its own white ground and dark text.
  const background = menuColor(company);
  const mode = isUserMode ? "user" : "admin";

  return (
    <nav
      aria-label={t("components.appMenu.label")}
      className={cn("flex-col shadow-[0_5px_24px_rgb(0_0_0/0.05)]", className)}
      style={{ background, color: readableTextOn(background) }}
    >
      <Link
        to={isUserMode ? "/home" : "/admin/dashboard"}
        aria-label={t(
          `components.${isUserMode ? "appMenu.userItems.home" : "AdminMenu.dashboard"}`,
        )}
        className="mx-auto my-3 block size-32 shrink-0 rounded-lg p-2 [@media(height<32rem)]:size-16"
      >
        <CompanyLogo logoUrl={company.logoUrl} />
      </Link>
      {hasAnyPermission(["backOffice_read_company"]) && (
        <AdminModeToggle value={mode} className="mx-3 mb-2" />
      )}
      <div ref={ref} className="min-h-0 flex-1 overflow-y-auto overscroll-contain px-3 py-1">
        {isUserMode ? <AppMenuUserItems company={company} /> : <AdminMenu company={company} />}
      </div>
      <div
        className={cn(
          "bg-white p-3 text-neutral-darkest transition-shadow",
          isOverflowing && "shadow-[0_-6px_16px_rgb(27_29_47/0.12)]",
        )}
      >
        <HelpMenu mode={mode} />
      </div>
    </nav>
  );
};
