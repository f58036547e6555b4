import { Children, type ReactNode } from "react";

/** Folders and documents, one under the other. */
export const DriveList = ({ children }: { children: ReactNode }) => (
  <ul className="divide-y divide-neutral-lighter rounded-xl border border-neutral-lighter bg-white">
    {Children.map(children, (line) => (
      <li className="group/line relative flex min-h-18 items-center gap-3 py-3 pr-2 pl-3 transition-[background-color] first:rounded-t-xl last:rounded-b-xl hover:bg-neutral-lightest md:gap-4 md:pl-4">
        {line}
      </li>
    ))}
  </ul>
);
