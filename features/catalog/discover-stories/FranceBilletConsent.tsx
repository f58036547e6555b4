import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Urls } from "../../../core/links/legalPages";
import { Button } from "../../../ui/controls/Button";
import { Drawer } from "../../../ui/overlays/Drawer";
import { OverlayTitle } from "../../../ui/overlays/OverlayTitle";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";

const PolicyLink = ({ children }: { children?: ReactNode }) => (
  <a href={Urls?.privacyPolicy} target="_blank" rel="noopener noreferrer" className="underline">
    {children}
  </a>
);

interface FranceBilletConsentProps {
  isOpen: boolean;
  onClose: () => void;
  onContinue: () => void;
}

/** Says which personal data the partner gets, before it gets them. */
export const FranceBilletConsent = ({ isOpen, onClose, onContinue }: FranceBilletConsentProps) => {
  const { t } = useTranslation();
  const texts = "FranceBilletCard.modal";
  return (
    <Drawer isOpen={isOpen} onCloseModal={onClose} closesOnBack>
      <div className="flex min-h-full flex-col gap-6 p-6 pt-20 md:p-10 md:pt-20">
        <OverlayTitle>{t(`${texts}.title`)}</OverlayTitle>
        <Text as="div" className="flex-1">
          <Translation
            i18nKey={`translation:${texts}.description`}
            components={{
              1: <strong />,
              ...(Urls && { 2: <PolicyLink /> }),
            }}
          />
        </Text>
        <div className="flex flex-col-reverse gap-3 sm:flex-row sm:justify-end">
          <Button variant="stroke" color="neutral" onClick={onClose}>
            {t(`${texts}.actions.cancel`)}
          </Button>
          <Button onClick={onContinue}>{t(`${texts}.actions.submit`)}</Button>
        </div>
      </div>
    </Drawer>
  );
};
