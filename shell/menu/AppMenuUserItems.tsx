import { useTranslation } from "react-i18next";
import type { AppMenuFragment } from "../../core/graphql/RootIndex.generated";
import { AppMenuEntry } from "./AppMenuEntry";
import { AppMenuFolder } from "./AppMenuFolder";
import { isMenuDark } from "./menuColor";
import { userMenuItems } from "./userMenuItems";

export const AppMenuUserItems = ({ company }: { company: AppMenuFragment }) => {
  const { t } = useTranslation("core");
  const isBackgroundDark = isMenuDark(company);
  return (
    <ul className="flex flex-col gap-1">
      {userMenuItems(t, company).map((item) => (
        <li key={item.id}>
          {item.elements?.length ? (
            <AppMenuFolder folder={item} isBackgroundDark={isBackgroundDark} />
          ) : (
            <AppMenuEntry entry={item} isBackgroundDark={isBackgroundDark} blank={item.blank} />
          )}
        </li>
      ))}
    </ul>
  );
};
