/*
 * Chooses between AppFooter and no footer at all from the company's configuration.
 */
import type { ViewerCompany } from "../../frame/session/routerContext";
import { AppFooter } from "./AppFooter";

interface AppFooterSwitchProps {
  company: ViewerCompany;
  className?: string;
}

/** The footer that a company has switched on, if any. */
export const AppFooterSwitch = ({ company, className }: AppFooterSwitchProps) => {
  const footer = company.featureConfig?.footerCustomisation;
  // A missing configuration or layout ends here too, and the type check narrows the layout to what
  // AppFooter accepts.
  if (!footer?.isEnabled || footer.layout?.type !== "DEFAULT") return null;
  return <AppFooter layout={footer.layout} company={company} className={className} />;
};
