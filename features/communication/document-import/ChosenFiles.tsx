import { memo } from "react";
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import type { ImportedFile } from "./importFiles";

/** Drawn again only when its own file gets on: there may be hundreds. */
const ChosenFile = memo(({ entry: { file, error, document } }: { entry: ImportedFile }) => (
  <li className={cn("flex items-center gap-2 py-0.5", error && "text-error")}>
    <span className="min-w-0 grow truncate">{file.name}</span>
    {Boolean(document) && <KitIcon name="CheckCircleSolid" className="shrink-0 text-success" />}
  </li>
));

/** The names of the chosen files; those already in the folder have a tick. */
export const ChosenFiles = ({ entries }: { entries: readonly ImportedFile[] }) => (
  <ul className="max-h-52 overflow-y-auto rounded-lg bg-neutral-lightest px-3 py-2 text-caption">
    {entries.map((entry, index) => (
      // eslint-disable-next-line react/no-array-index-key -- two files may have the same name
      <ChosenFile key={index} entry={entry} />
    ))}
  </ul>
);
