import { useMatches } from "@tanstack/react-router";

interface Place {
  href?: string | null | undefined;
  aliases?: readonly string[] | undefined;
}

/** Whether the page shown belongs to a menu entry: its path contains the entry's, or an alias. */
export const useIsCurrent = ({ href, aliases = [] }: Place): boolean => {
  const path = useMatches({ select: (matches) => matches.at(-1)?.pathname ?? "/" });
  return [href, ...aliases].some((part) => !!part && path.includes(part));
};
