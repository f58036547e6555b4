import { useState, type ReactNode } from "react";
import { Text } from "../../../ui/text/Text";
import { CopyToClipboardButton } from "./CopyToClipboardButton";

export interface CopyRow {
  label: string;
  value: ReactNode;
  /** What is copied, where it isn't what is shown. */
  copied: string;
}

/** Facts for a bank form, each with its button; the last one copied says so. */
export const CopyRows = ({ rows }: { rows: readonly CopyRow[] }) => {
  const [last, setLast] = useState(0);
  return (
    <ul className="divide-y divide-neutral-lighter">
      {rows.map(({ label, value, copied }, index) => (
        <li key={label} className="flex items-center gap-3 py-3">
          <div className="min-w-0 flex-1">
            <Text semibold>{label}</Text>
            <Text className="wrap-anywhere text-neutral-medium">{value}</Text>
          </div>
          {last === index + 1 && <CopyToClipboardButton.copied />}
          <CopyToClipboardButton
            value={copied}
            onSucces={() => setLast(index + 1)}
            onError={() => setLast(0)}
          />
        </li>
      ))}
    </ul>
  );
};
