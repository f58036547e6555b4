/*
 * Shows a translated message with two ways on: a link to the back office address from the
 * settings, and a button that logs out. The title and heading are fixed text, while the message
 * and both labels come from the translations.
 */
import { useTranslation } from "react-i18next";
import { env } from "../../core/settings/env";
import { Button } from "../../ui/controls/Button";
import { ButtonAnchor } from "../../ui/controls/ButtonLink";
import { useLogout } from "../../ui/session/useLogout";
import { Text } from "../../ui/text/Text";

/** Tells the platform's staff that their account has its place in the back office only. */
export const SuperAdminSplash = () => {
  const { t } = useTranslation();
  // The click handler discards its result, so this screen doesn't wait for the logout to finish.
  const logout = useLogout();
  return (
    <div className="m-auto flex w-full max-w-126 flex-col gap-6 p-6 text-center">
      <title>Super admin · Plenvo</title>
      <Text type="heading-1" as="h1">
        Super admin
      </Text>
      <Text className="text-balance">{t("superadmin.splashscreen.message")}</Text>
      <div className="flex flex-col gap-3">
        <ButtonAnchor href={env.APP_BO_URL} fluid>
          {t("superadmin.splashscreen.goToBackOffice")}
        </ButtonAnchor>
        <Button variant="stroke" fluid onClick={() => void logout()}>
          {t("superadmin.splashscreen.logout")}
        </Button>
      </div>
    </div>
  );
};
