import { Text } from "../text/Text";

interface EmptyNoteProps {
  picture: string;
  children: string;
}

/** Stands in the place of a block's list that is still empty. */
export const EmptyNote = ({ picture, children }: EmptyNoteProps) => (
  <div className="flex min-h-24 grow items-center gap-4 rounded-xl bg-neutral-lightest px-5 py-4">
    <img src={picture} alt="" className="size-14 shrink-0" />
    <Text className="text-neutral-dark">{children}</Text>
  </div>
);
