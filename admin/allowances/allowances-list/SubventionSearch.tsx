/*
 * Gives a search field that reports its text to the owner with a delay. What is typed is kept here
 * as it stands, while an effect passes the trimmed text on through a debounced callback. The owner
 * therefore hears about pauses in typing and not about single keystrokes.
 */
import { useEffect, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { IconButton } from "../../../ui/controls/IconButton";
import { TextField } from "../../../ui/forms/TextField";
import { useDebouncedCallback } from "../../../ui/hooks/useDebouncedCallback";
import { KitIcon } from "../../../ui/icons/KitIcon";

interface SubventionSearchProps {
  /** Hears the trimmed text once typing pauses, and once at the start. */
  onSearch: (text: string) => void;
  placeholder: string;
}

export const SubventionSearch = ({ onSearch, placeholder }: SubventionSearchProps) => {
  const { t } = useTranslation("translation");
  const [text, setText] = useState("");
  const input = useRef<HTMLInputElement>(null);
  const search = useDebouncedCallback(onSearch);
  const trimmed = text.trim();
  // Depends on the trimmed text, so going from "meal" to "meal " reports nothing new. The
  // debounced function has to keep its identity between renders, or the effect would run after
  // each of them.
  useEffect(() => search(trimmed), [search, trimmed]);

  return (
    <TextField
      ref={input}
      role="searchbox"
      enterKeyHint="search"
      autoComplete="off"
      value={text}
      placeholder={placeholder}
      aria-label={placeholder}
      onChange={(event) => setText(event.target.value)}
      decoratorLeft={
        <KitIcon name="SearchOutline" size={16} className="shrink-0 text-neutral-medium" />
      }
      decoratorRight={
        text ? (
          <IconButton
            icon="CrossOutline"
            size="small"
            label={t("SubventionSearch.clear")}
            onClick={() => {
              setText("");
              // The clear button vanishes with the text, so focus would be lost without this.
              input.current?.focus();
            }}
          />
        ) : undefined
      }
    />
  );
};
