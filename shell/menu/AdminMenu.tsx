import { useTranslation } from "react-i18next";
import { useTracking } from "../../core/analytics/useTracking";
import type { AppMenuFragment } from "../../core/graphql/RootIndex.generated";
import { adminMenuEntries } from "./adminMenuEntries";
import { AppMenuItem } from "./AppMenuItem";
import { isMenuDark } from "./menuColor";

export const AdminMenu = ({ company }: { company: AppMenuFragment }) => {
  const { t } = useTranslation("core");
  const { track } = useTracking();
  const isBackgroundDark = isMenuDark(company);
  return (
    <ul className="flex flex-col gap-1">
      {adminMenuEntries(company).map((entry) => {
        const label = t(`components.AdminMenu.${entry.name}`);
        return (
          <li key={entry.name}>
            {"href" in entry ? (
              <AppMenuItem
                isBackgroundDark={isBackgroundDark}
                href={entry.href}
                aliases={entry.aliases}
                blank={entry.blank}
                icon={entry.icon}
                label={label}
                onClick={() => track(entry.event)}
              />
            ) : (
              <span className="block px-3 pt-4 pb-1 text-caption font-semibold">{label}</span>
            )}
          </li>
        );
      })}
    </ul>
  );
};
