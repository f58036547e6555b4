/*
 * Draws an x button that closes the surrounding Base UI dialog or drawer through its context, so
 * it needs no handler but must be rendered inside one.
 */
import { Dialog } from "@base-ui/react/dialog";
import { useTranslation } from "react-i18next";
import { Button } from "../controls/Button";

/** Asks the dialog or drawer around it to close. */
export const CloseButton = () => {
  const { t } = useTranslation("common");
  return (
    <Dialog.Close
      render={
        <Button
          variant="ghost"
          color="black"
          size="small"
          iconOnly="x"
          aria-label={t("common:buttons.close")}
        />
      }
    />
  );
};
