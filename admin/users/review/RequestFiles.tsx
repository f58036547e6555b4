/*
 * Picks the download control by the number of files: a dropdown for several, a single button for
 * one and nothing for none.
 */
import { DownloadFilesDropdown } from "../../../ui/overlays/DownloadFilesDropdown";
import { DownloadSingleFileButton } from "../../../ui/overlays/DownloadSingleFileButton";
import type { RequestFile } from "./requestFile";

interface RequestFilesProps {
  files: readonly RequestFile[];
  oneLabel: string;
  manyLabel: string;
}

/** The documents of a request, if it has any. */
export const RequestFiles = ({ files, oneLabel, manyLabel }: RequestFilesProps) => {
  // Two entries are enough to tell the cases apart; in an empty list both are undefined, and
  // nothing is rendered.
  const [first, second] = files;
  if (second) return <DownloadFilesDropdown files={files} label={manyLabel} />;
  return first && <DownloadSingleFileButton file={first} label={oneLabel} />;
};
