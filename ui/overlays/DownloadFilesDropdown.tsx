import type { ReactNode } from "react";
import { Button } from "../controls/Button";
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuTrigger,
} from "./DropdownMenu";
import { openFile } from "./openFile";

interface DownloadFilesDropdownProps {
  files: readonly { id: string; url?: string | null; originalName?: string | null }[];
  label: ReactNode;
}

export const DownloadFilesDropdown = ({ files, label }: DownloadFilesDropdownProps) => (
  <DropdownMenu>
    <DropdownMenuTrigger
      render={
        <Button
          variant="stroke"
          color="neutral"
          iconLeft="attachment"
          iconRight="chevronBottom"
          className="max-w-full"
        />
      }
    >
      {label}
    </DropdownMenuTrigger>
    <DropdownMenuContent className="w-72">
      {files.map((file) => (
        <DropdownMenuItem
          key={file.id}
          className="cursor-pointer text-body"
          onSelect={() => openFile(file)}
        >
          <span className="truncate">{file.originalName}</span>
        </DropdownMenuItem>
      ))}
    </DropdownMenuContent>
  </DropdownMenu>
);
