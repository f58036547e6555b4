/*
 * Asks for confirmation of a change with a count in its text; the caller holds the open state and
 * does the work in onConfirm.
 */
import { useTranslation } from "react-i18next";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";

/**
 * The dialog is controlled: it reports a wish to open or close through onOpenChange, and the
 * caller has to change opened.
 */
export interface ConfirmDialogProps {
  opened: boolean;
  onOpenChange: (opened: boolean) => void;
  onConfirm: () => unknown;
}

interface CountedConfirmDialogProps extends ConfirmDialogProps {
  /** Whose texts it shows. */
  name: "GatheringCancelRegistrationsConfirmModal" | "gatheringUntargetUsersConfirmModal";
  count: number;
}

/** Tells how many people or places a change would cost, and asks before it is made. */
export const CountedConfirmDialog = ({ name, count, ...dialog }: CountedConfirmDialogProps) => {
  // The name is part of the translation path, so its spelling, capitals included, must match the
  // key.
  const { t } = useTranslation("gathering", { keyPrefix: `components.${name}` });
  return (
    <AlertDialog
      {...dialog}
      title={t("title")}
      description={t("description", { count })}
      descriptionHidden
      cancelText={t("button.cancel")}
      confirmText={t("button.confirm")}
    >
      <Text as="div">
        <Translation
          i18nKey={`gathering:components.${name}.body`}
          count={count}
          components={{ 1: <strong /> }}
        />
      </Text>
    </AlertDialog>
  );
};
