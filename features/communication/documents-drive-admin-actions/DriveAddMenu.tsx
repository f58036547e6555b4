/*
 * Offers the two ways to add to a folder and opens one panel for both. The menu stores which
 * addition was chosen, and the panel picks its content from that. Closing clears only the opened
 * flag, so the content stays the same while the panel goes away.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { ActionsMenu } from "../../../ui/overlays/ActionsMenu";
import { lazyOverlay } from "../../../ui/overlays/lazyOverlay";

export type DriveAddition = "addFolder" | "importDocument";

export interface DriveAddPanelProps {
  opened: boolean;
  addition: DriveAddition;
  /** Where the new folder or documents go. */
  folderId: string;
  onClose: () => void;
}

/**
 * Loaded on demand, through the default export of the panel's module.
 */
const DriveAddPanel = lazyOverlay<DriveAddPanelProps>(() => import("./DriveAddPanel"));

export const DriveAddMenu = ({ folderId }: { folderId: string }) => {
  const { t } = useTranslation("translation");
  const [opened, setOpened] = useState(false);
  // Stays while the dialog closes.
  const [addition, setAddition] = useState<DriveAddition>("addFolder");
  // Both states change in one handler, so React draws them together and the panel doesn't open
  // with the previous addition.
  const open = (next: DriveAddition) => () => {
    setAddition(next);
    setOpened(true);
  };

  return (
    <>
      <ActionsMenu
        trigger={
          <Button iconLeft="PlusOutline">{t("companyDrive.admin.header.button.add")}</Button>
        }
        items={[
          { label: t("companyDrive.admin.header.popover.addFolder"), onSelect: open("addFolder") },
          {
            label: t("companyDrive.admin.header.popover.importDocument"),
            onSelect: open("importDocument"),
          },
        ]}
      />
      <DriveAddPanel {...{ opened, addition, folderId }} onClose={() => setOpened(false)} />
    </>
  );
};
