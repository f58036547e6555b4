import type { Viewer, ViewerCompany } from "../start/routerContext";

interface DesktopHeaderProps {
  company: ViewerCompany;
  viewer: Viewer;
  q: string;
  className?: string;
}

export const DesktopHeader = ({ className }: DesktopHeaderProps) => (
  <header className={className} />
);
