/*
 * Draws the side column with the logo, which links to the suspended orders.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { cn } from "../../ui/cn";
import { CompanyLogo } from "../../ui/pictures/CompanyLogo";

/** Only the product's logo: nothing of the company is open from here. */
export const SuspendedSideMenu = ({ className }: { className?: string }) => {
  // A key without a prefix is looked up in the first namespace, translation; the menu's label
  // needs its core: prefix.
  const { t } = useTranslation(["translation", "core"]);
  return (
    <nav
      aria-label={t("core:components.appMenu.label")}
      className={cn("flex-col bg-white shadow-md", className)}
    >
      <Link
        to="/suspended/orders"
        aria-label={t("navigation.header.menu.orders")}
        className="mx-auto my-3 block size-32 rounded-lg p-2"
      >
        <CompanyLogo />
      </Link>
    </nav>
  );
};
