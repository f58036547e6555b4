import { Outlet, useChildMatches } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { Text } from "../../ui/text/Text";

/** Shown by a route that has no screen of its own: the screens below it, or a word that it comes later. */
export const ScreenOutlet = () => {
  const { t } = useTranslation("core");
  const hasScreenBelow = useChildMatches().length > 0;
  if (hasScreenBelow) return <Outlet />;
  return (
    <div className="m-auto flex max-w-md flex-col items-center gap-2 p-8 text-center">
      <Text type="heading-2" as="h1">
        {t("components.ScreenOutlet.title")}
      </Text>
      <Text className="text-neutral-medium">{t("components.ScreenOutlet.text")}</Text>
    </div>
  );
};
