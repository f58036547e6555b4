/*
 * Checks the version of the app once on mount and opens a dialog with a link to the right store if
 * it is out of date. The status alone drives the dialog: undefined keeps it shut, deprecated lets
 * people close it, and sunset keeps it open.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { platform } from "../../core/platform/bridge";
import { getAppVersionStatus } from "../../core/settings/appVersion";
import { env } from "../../core/settings/env";
import { useMountEffect } from "../../core/timing/useMountEffect";
import { ButtonAnchor } from "../../ui/controls/ButtonLink";
import { Dialog } from "../../ui/overlays/Dialog";
import { Text } from "../../ui/text/Text";

const storeLink = () =>
  ({ ios: env.APP_LINK_APP_IOS, android: env.APP_LINK_APP_ANDROID, web: env.APP_APP_URL })[
    platform()
  ];

/** Asks people to bring the phone app up to date; past its end, they can't go on without. */
export const ModalAppUpdate = () => {
  const { t } = useTranslation("translation", { keyPrefix: "ModalAppUpdate" });
  const [status, setStatus] = useState<"sunset" | "deprecated">();
  const isDeprecated = status === "deprecated";

  useMountEffect(() => {
    // If the check fails, the status stays undefined and people go on without a dialog.
    getAppVersionStatus().then(setStatus, (error: unknown) =>
      console.warn("Unknown state of this version:", error),
    );
  });

  // Closing clears the status for deprecated only. The text is given twice, as a hidden
  // description and as a visible paragraph with aria-hidden, so that screen readers don't read it
  // two times.
  return (
    <Dialog
      opened={Boolean(status)}
      onOpenChange={() => isDeprecated && setStatus(undefined)}
      closable={isDeprecated}
      persistent={!isDeprecated}
      title={t("title")}
      description={t("text")}
      descriptionHidden
    >
      <Text bold>{t("subtitle")}</Text>
      <Text aria-hidden className="mt-1 text-neutral-dark">
        {t("text")}
      </Text>
      <ButtonAnchor href={storeLink()} target="_blank" rel="noreferrer" fluid className="mt-6">
        {t("cta")}
      </ButtonAnchor>
    </Dialog>
  );
};
