import type { ViewerCompany } from "../start/routerContext";

export const AppFooterSwitch = (_: { company: ViewerCompany }) => null;
