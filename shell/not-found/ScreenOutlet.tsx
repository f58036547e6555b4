import { Outlet, useChildMatches, useMatches } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { ButtonLink } from "../../ui/controls/ButtonLink";
import { SparksImage } from "../../ui/pictures/pictures";
import { Text } from "../../ui/text/Text";

/** The nearest place with something to do, in the frame around. */
const waysOn = {
  "/_authenticated-layout": { to: "/discover", text: "offers" },
  "/_suspended-layout": { to: "/suspended/orders", text: "orders" },
} as const;

const NotAvailableYet = () => {
  const { t } = useTranslation("core", { keyPrefix: "components.ScreenOutlet" });
  const frame = useMatches({ select: (matches) => matches[1]?.routeId });
  const wayOn = Object.entries(waysOn).find(([id]) => id === frame)?.[1];
  return (
    <div className="m-auto flex max-w-md flex-col items-center gap-2 px-6 py-12 text-center">
      <span className="mb-4 grid size-24 place-items-center rounded-full bg-primary-lightest">
        <img src={SparksImage} alt="" width={48} height={48} />
      </span>
      <Text type="heading-2" as="h1">
        {t("title")}
      </Text>
      <Text className="text-neutral-dark">{t("text")}</Text>
      {wayOn && (
        <ButtonLink to={wayOn.to} iconRight="ArrowRightOutline" className="mt-6">
          {t(wayOn.text)}
        </ButtonLink>
      )}
    </div>
  );
};

/** Shown by a route that has no screen of its own: the screens below it, or a word that it comes later. */
export const ScreenOutlet = () => {
  const hasScreenBelow = useChildMatches().length > 0;
  return hasScreenBelow ? <Outlet /> : <NotAvailableYet />;
};
