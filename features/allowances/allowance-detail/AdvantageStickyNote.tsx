/*
 * Shows a label with a pin above a text whose own line breaks are kept and whose overlong words
 * wrap instead of overflowing the box.
 */
import { pin } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";

export const AdvantageStickyNote = ({ label, text }: { label: string; text: string }) => (
  <div className="rounded-lg bg-neutral-lightest p-4">
    <div className="flex items-start justify-between gap-2">
      <Text bold>{label}</Text>
      <img src={pin} alt="infos" className="size-5" />
    </div>
    <Text className="mt-1 wrap-anywhere whitespace-pre-line text-neutral-dark">{text}</Text>
  </div>
);
