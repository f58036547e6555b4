import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import type { UserIntegrationConnectorProvider } from "../../../core/graphql/types.generated";
import { Dialog } from "../../../ui/overlays/Dialog";
import { OutsideLink } from "../../../ui/text/OutsideLink";
import { Translation } from "../../../ui/text/Translation";

interface CredentialsDialogProps {
  type: UserIntegrationConnectorProvider;
  /** The HR software's article on its keys, in the part of the text that names it. */
  helpUrl: string | undefined;
  isOpen: boolean;
  onOpenChange: (isOpen: boolean) => void;
  children: ReactNode;
}

/** The dialog around the credentials for one HR software. */
export const CredentialsDialog = ({
  type,
  helpUrl,
  isOpen,
  onOpenChange,
  children,
}: CredentialsDialogProps) => {
  const name = type === "LUCCA" ? "lucca" : "salesforceQmx";
  const { t } = useTranslation("userIntegration", { keyPrefix: `forms.${name}.create` });
  return (
    <Dialog
      opened={isOpen}
      onOpenChange={onOpenChange}
      title={t("title")}
      description={
        <Translation
          i18nKey={`userIntegration:forms.${name}.create.description`}
          components={helpUrl ? { 1: <OutsideLink href={helpUrl} /> } : {}}
        />
      }
      className="md:max-w-[550px]"
    >
      {children}
    </Dialog>
  );
};
