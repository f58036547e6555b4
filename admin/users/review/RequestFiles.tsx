import { DownloadFilesDropdown } from "../../../ui/overlays/DownloadFilesDropdown";
import { DownloadSingleFileButton } from "../../../ui/overlays/DownloadSingleFileButton";

interface RequestFilesProps {
  files: readonly { id: string; url: string; originalName: string | null }[];
  oneLabel: string;
  manyLabel: string;
}

/** The documents of a request, if it has any. */
export const RequestFiles = ({ files, oneLabel, manyLabel }: RequestFilesProps) => {
  const [first, second] = files;
  if (second) return <DownloadFilesDropdown files={files} label={manyLabel} />;
  return first && <DownloadSingleFileButton file={first} label={oneLabel} />;
};
