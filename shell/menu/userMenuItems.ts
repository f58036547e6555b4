import type { TFunction } from "i18next";
import type { AppMenuFragment } from "../../core/graphql/RootIndex.generated";
import { defaultUserMenuItems } from "./defaultUserMenuItems";
import type { MenuElement } from "./menuElement";

/**
 * The employees' menu as the company arranged it. Its entries still disappear with the feature that
 * they lead to, but those inside a folder always stay.
 */
export const userMenuItems = (t: TFunction<"core">, company: AppMenuFragment): MenuElement[] => {
  const defaults = defaultUserMenuItems(t, company);
  const customisation = company.featureConfig?.menuCustomisation;
  const custom = customisation?.isEnabled ? customisation.elements : [];
  const items = custom.map((element) => ({
    ...element,
    hidden: defaults.some(({ href, hidden }) => href === element.href && hidden),
  }));
  return (items.length ? items : defaults).filter(({ hidden }) => !hidden);
};
