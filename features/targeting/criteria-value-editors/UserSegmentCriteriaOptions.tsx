/*
 * Shows options as a searchable list of checkboxes and keeps the ticked ones in a string
 * criterion. The stored node passes through useStringCriteriaValue, which gives the current choice
 * and takes the next one by setInnerValue. The search narrows only what is shown: a ticked option
 * that it hides stays chosen.
 */
import { useTranslation } from "react-i18next";
import { TextField } from "../../../ui/forms/TextField";
import { Text } from "../../../ui/text/Text";
import { HighlightedCheckbox } from "../criterion-inputs/HighlightedCheckbox";
import type { CriteriaEditorProps } from "./criteriaEditorProps";
import { NullRows } from "./NullRows";
import { useFuzzySearch } from "./useFuzzySearch";
import { useStringCriteriaValue } from "./useStringCriteriaValue";

interface UserSegmentCriteriaOptionsProps extends Pick<CriteriaEditorProps, "value" | "onChange"> {
  field: string;
  options: readonly { value: string; label: string }[];
}

export const UserSegmentCriteriaOptions = ({
  options,
  ...props
}: UserSegmentCriteriaOptionsProps) => {
  const { t } = useTranslation("userSegment", { keyPrefix: "criterias.string" });
  // All but the setter goes on to NullRows, which stands above the options and works on the same
  // value.
  const { setInnerValue, ...nulls } = useStringCriteriaValue(props);
  const { search, setSearch, results } = useFuzzySearch(options, ["value"]);
  // While excludeNull is set, the boxes show as ticked and are disabled, whatever was chosen one
  // by one.
  const { excludeNull, innerValue } = nulls.value;
  const chosen = innerValue?.selectedStrings ?? [];

  // Works on the whole choice, not on the rows in view. With "a" and "b" chosen, toggling "a"
  // leaves ["b"].
  const toggle = (value: string) => {
    const selectedStrings = chosen.includes(value)
      ? chosen.filter((other) => other !== value)
      : [...chosen, value];
    // Unticking the last option sends undefined, not an empty list, so no criterion is written
    // that selects nothing.
    setInnerValue(selectedStrings.length ? { selectedStrings } : undefined);
  };

  return (
    <div className="max-h-96 overflow-y-auto overscroll-contain">
      <NullRows {...nulls} />
      {options.length > 0 && (
        <div className="sticky top-0 z-10 bg-white pb-2">
          <TextField
            type="search"
            autoComplete="off"
            value={search}
            placeholder={t("searchPlaceholder")}
            aria-label={t("searchPlaceholder")}
            decoratorLeft="SearchOutline"
            onChange={({ target }) => setSearch(target.value)}
            onKeyDown={(event) => {
              // It searches here, and does not send the form around.
              if (event.key === "Enter") event.preventDefault();
            }}
          />
        </div>
      )}
      {results.map(({ item: { value, label } }) => (
        <HighlightedCheckbox
          key={value}
          label={label}
          checked={excludeNull || chosen.includes(value)}
          disabled={excludeNull}
          onCheckedChange={() => toggle(value)}
        />
      ))}
      {options.length > 0 && !results.length && (
        <Text className="py-4 text-center text-neutral-medium">{t("noResults")}</Text>
      )}
    </div>
  );
};
