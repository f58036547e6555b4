import { AppMenuEntry } from "./AppMenuEntry";
import type { MenuElement } from "./menuElement";

interface AppMenuFolderProps {
  folder: MenuElement;
  depth?: number;
  isBackgroundDark: boolean;
}

export const AppMenuFolder = ({ folder, depth = 0, isBackgroundDark }: AppMenuFolderProps) => (
  <>
    <AppMenuEntry entry={folder} depth={depth} isBackgroundDark={isBackgroundDark} />
    <ul className="mt-1 flex flex-col gap-1">
      {folder.elements?.map((entry) => (
        <li key={entry.id}>
          <AppMenuEntry entry={entry} depth={depth + 1} isBackgroundDark={isBackgroundDark} />
        </li>
      ))}
    </ul>
  </>
);
