import type { AppMenuFragment } from "../../core/graphql/RootIndex.generated";
import { getCustomisationColor, isDarkColor } from "../../ui/theme/customisationColor";

/** The company's second colour, on which the menus stand; white without one. */
export const menuColor = ({ featureConfig }: Pick<AppMenuFragment, "featureConfig">): string => {
  const identity = featureConfig?.identityCustomisation;
  return getCustomisationColor(identity?.isEnabled ?? false, identity?.colorSecondary);
};

export const isMenuDark = (company: Pick<AppMenuFragment, "featureConfig">): boolean =>
  isDarkColor(menuColor(company));
