/*
 * Shows a short notice with a button that opens the form for the missing data. The dialog is
 * loaded lazily and mounted only while open, so its code isn't asked for before the first click,
 * and closing it discards what its form held.
 */
import { Suspense, useState } from "react";
import { patientLazy } from "../../../core/timing/patientLazy";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { RedBox } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";

const UserDataFormModal = patientLazy(() => import("./UserDataFormModal"));

/** Stands for the wallet while the payment provider lacks data about the person. */
export const UserBankData = () => {
  const { t } = useTranslation("translation", { keyPrefix: "UserBankData" });
  // Set by the button and cleared by the dialog's onClose; it decides whether the dialog exists at
  // all.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <div className="mx-auto flex max-w-120 flex-col items-center gap-4 py-8 text-center">
      <img src={RedBox} alt="No data" className="size-16" />
      <Text type="heading-3">{t("title")}</Text>
      <Text>{t("content")}</Text>
      <Button className="mt-2" onClick={() => setIsOpen(true)}>
        {t("cta")}
      </Button>
      {isOpen && (
        <Suspense>
          <UserDataFormModal isModalOpen onClose={() => setIsOpen(false)} />
        </Suspense>
      )}
    </div>
  );
};
