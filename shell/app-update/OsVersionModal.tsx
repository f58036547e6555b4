/*
 * Looks at the device once on mount and opens a warning if its system is outdated and the notice
 * is due again. Accepting stores the time, which the next mount hands to isNoticeDue.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { getDeviceInformation } from "../../core/platform/device";
import { useMountEffect } from "../../core/timing/useMountEffect";
import { Button } from "../../ui/controls/Button";
import { Dialog } from "../../ui/overlays/Dialog";
import { Text } from "../../ui/text/Text";
import { Translation } from "../../ui/text/Translation";
import { isNoticeDue, isSystemOutdated } from "./isSystemOutdated";

const storageKey = "deprecatedOsAcceptedAt";

/** Warns people whose phone is too old for the application, every two months. */
export const OsVersionModal = () => {
  const { t } = useTranslation("core", { keyPrefix: "components.OsVersionModal" });
  const [isOpen, setIsOpen] = useState(false);

  // The stored time is read only for an outdated system, and is null before the first acceptance.
  // If the device can't be read, the dialog stays shut.
  useMountEffect(() => {
    getDeviceInformation().then(
      (device) =>
        setIsOpen(
          isSystemOutdated(device) && isNoticeDue(localStorage.getItem(storageKey), Date.now()),
        ),
      (error: unknown) => console.warn("Unknown system:", error),
    );
  });

  // The time is kept as text in milliseconds. Only this button writes it; a close through
  // onOpenChange would leave the notice due.
  const accept = () => {
    localStorage.setItem(storageKey, String(Date.now()));
    setIsOpen(false);
  };
  return (
    <Dialog
      opened={isOpen}
      onOpenChange={setIsOpen}
      closable={false}
      title={`${t("title")} ⚠️`}
      description={t("description")}
      descriptionHidden
    >
      <Text aria-hidden>
        <Translation i18nKey="core:components.OsVersionModal.text" />
      </Text>
      <Button fluid className="mt-6" onClick={accept}>
        {t("cta")}
      </Button>
    </Dialog>
  );
};
