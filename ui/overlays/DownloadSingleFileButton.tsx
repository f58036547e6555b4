/*
 * Draws a button for a single file, which is passed to openFile only when the button is pressed.
 */
import type { ReactNode } from "react";
import { Button } from "../controls/Button";
import { openFile } from "./openFile";

interface DownloadSingleFileButtonProps {
  file: { url?: string | null };
  label: ReactNode;
}

export const DownloadSingleFileButton = ({ file, label }: DownloadSingleFileButtonProps) => (
  <Button variant="stroke" color="neutral" iconLeft="attachment" onClick={() => openFile(file)}>
    {label}
  </Button>
);
