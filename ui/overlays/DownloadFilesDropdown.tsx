/*
 * Offers several files behind one button, as menu entries in the order given. Choosing an entry
 * passes its file to openFile.
 */
import type { ReactNode } from "react";
import { Button } from "../controls/Button";
import { ActionsMenu } from "./ActionsMenu";
import { openFile } from "./openFile";

interface DownloadFilesDropdownProps {
  files: readonly { id: string; url?: string | null; originalName?: string | null }[];
  label: ReactNode;
}

export const DownloadFilesDropdown = ({ files, label }: DownloadFilesDropdownProps) => (
  <ActionsMenu
    trigger={
      <Button
        variant="stroke"
        color="neutral"
        iconLeft="attachment"
        iconRight="chevronBottom"
        className="max-w-full"
      >
        {label}
      </Button>
    }
    align="center"
    items={files.map((file) => ({
      label: file.originalName ?? "",
      // Passes the whole file, since the url may be null or absent and that is left to openFile.
      onSelect: () => openFile(file),
    }))}
  />
);
