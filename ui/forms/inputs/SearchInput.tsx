import { useState } from "react";
import { cn } from "../../cn";
import { useDebouncedCallback } from "../../hooks/useDebouncedCallback";
import { TextInput } from "../TextInput";

interface SearchInputProps {
  /** Hears the text once typing pauses. */
  onSearch: (text: string) => void;
  /** What is searched for already when the field appears. */
  defaultValue?: string | undefined;
  placeholder?: string;
  "aria-label"?: string;
  shadow?: boolean;
  disabled?: boolean;
  fullwidth?: boolean;
  className?: string;
}

export const SearchInput = ({
  onSearch,
  defaultValue = "",
  placeholder,
  "aria-label": label = placeholder,
  shadow = false,
  disabled = false,
  fullwidth = false,
  className,
}: SearchInputProps) => {
  const [text, setText] = useState(defaultValue);
  const search = useDebouncedCallback(onSearch);
  return (
    <div
      className={cn(
        "max-w-full rounded-lg",
        fullwidth ? "w-full" : "w-88",
        shadow && "shadow-md",
        className,
      )}
    >
      <TextInput
        type="search"
        value={text}
        placeholder={placeholder}
        aria-label={label}
        disabled={disabled}
        transparentBorders={shadow}
        onChange={(event) => {
          setText(event.target.value);
          search(event.target.value);
        }}
        // What is pressed next is meant for the people or things searched for.
        onBlur={search.flush}
      />
    </div>
  );
};
