import { useState } from "react";
import { useDebouncedCallback } from "../../../hooks/useDebouncedCallback";
import { toGroups, type SelectOption } from "./options";
import { menuSettings, type SelectProps } from "./selectProps";
import { usePagedOptions, type PagedOptions } from "./usePagedOptions";

type SearchProps<Option extends SelectOption<unknown>> = PagedOptions<Option> & {
  /** What the field holds when its menu opens, and isn't the name of an option. */
  text?: string;
  /** False when the options are already those that match, as a server's answer. */
  filter?: boolean;
} & Pick<
    SelectProps<Option>,
    | "options"
    | "loading"
    | "onInputChange"
    | "menuIsOpen"
    | "openMenuOnClick"
    | "onMenuOpen"
    | "onMenuClose"
  >;

/** The options of a search, its menu, and what the primitive needs to keep them up to date. */
export const useSearch = <Option extends SelectOption<unknown>>(props: SearchProps<Option>) => {
  const { options = [], loadMore, onInputChange, text: left = "", filter = !loadMore } = props;
  const paged = usePagedOptions(props);
  const [typed, setTyped] = useState("");
  const [isTyping, setIsTyping] = useState(false);
  const search = useDebouncedCallback((text: string) => {
    setIsTyping(false);
    paged.search(text);
  });
  // Until the answer is there, the options are those of an older text: Enter must not take one.
  const isAhead = loadMore !== undefined && typed !== paged.searched;

  return {
    loading: props.loading || paged.loading || isTyping,
    onNearEnd: () => {
      if (loadMore) paged.next();
    },
    root: {
      // Enter takes the first match, and never sends the form instead.
      autoHighlight: true,
      // What Enter takes is outlined, and doesn't change under a resting mouse.
      highlightItemOnHover: false,
      items: toGroups(loadMore ? paged.options : options),
      ...(!filter && !isAhead && { filter: null }),
      ...menuSettings({
        ...props,
        onMenuOpen: () => {
          if (loadMore) {
            setTyped(left);
            paged.search(left);
          }
          props.onMenuOpen?.();
        },
      }),
      onInputValueChange: (text: string, { reason }: { reason: string }) => {
        // Choosing an option writes its name: that is no search.
        if (reason !== "input-change" && reason !== "input-clear") return;
        onInputChange?.(text);
        if (!loadMore) return;
        setTyped(text);
        setIsTyping(true);
        search(text);
      },
      isItemEqualToValue: (a: Option, b: Option) => a.value === b.value,
      itemToStringLabel: ({ label }: Option) => label,
    },
  };
};
