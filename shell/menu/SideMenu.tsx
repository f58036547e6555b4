import type { ViewerCompany } from "../start/routerContext";

interface SideMenuProps {
  company: ViewerCompany;
  className?: string;
}

export const SideMenu = ({ className }: SideMenuProps) => <nav className={className} />;
