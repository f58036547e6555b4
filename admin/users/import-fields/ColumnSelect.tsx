/*
 * Lets one pick a column of the file and shows sample values from it underneath, or the error in
 * their place. Headers with the same key are merged into one option, and the parent holds the
 * chosen key.
 */
import { useTranslation } from "react-i18next";
import type { InputHeader } from "../../../core/imports/inputHeaders";
import { Select } from "../../../ui/forms/inputs/select/Select";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";

interface ColumnSelectProps {
  id: string;
  /** Names the field that the column feeds. */
  label: string;
  /**
   * May hold several headers with the same key; they are merged for the list of options.
   */
  inputHeaders: readonly InputHeader[];
  /** A column's key. */
  value: string | null | undefined;
  /**
   * Not called when the select reports no option, so the parent receives a key each time.
   */
  onChange: (value: string) => void;
  error: string | undefined;
}

// Titles of the same key are one column.
const distinct = (headers: readonly InputHeader[]) => [
  ...new Map(headers.toReversed().map((header) => [header.value, header])).values(),
];

/**
 * Also finds a header whose key has a dot where the value has its first underscore: "phone_work"
 * finds "phone.work". Later underscores stay as they are.
 */
const columnOf = (headers: readonly InputHeader[], value: string | null | undefined) =>
  headers.find((header) => header.value === value || header.value === value?.replace("_", "."));

/** A column of the file with the first things that stand in it. */
export const ColumnSelect = ({
  id,
  label,
  inputHeaders,
  value,
  onChange,
  error,
}: ColumnSelectProps) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "components.FieldMappingLine" });
  // The two reversals make the first of several equal headers win, as a Map keeps the last entry
  // set for a key. With keys A, B, A the Map is filled from the end and yields the first A, then
  // B; turned round again, the options are B, A. A repeated key thus stands where its last header
  // stood.
  const options = distinct(inputHeaders).toReversed();
  // The first header that matches supplies the samples; without a match the list is empty and just
  // the dots are shown.
  const samples = columnOf(inputHeaders, value)?.sampleValues ?? [];
  return (
    <div className="flex min-w-0 flex-1 flex-col gap-1.5">
      <Select
        id={id}
        aria-label={t("column", { field: label })}
        placeholder={t("placeholder")}
        options={options}
        value={options.find((option) => option.value === value) ?? null}
        onChange={(option) => option && onChange(option.value)}
        status={error ? "error" : undefined}
        aria-invalid={Boolean(error)}
        aria-describedby={`${id}-about`}
      />
      <div id={`${id}-about`}>
        {error ? (
          <Text type="caption" className="flex items-start gap-1.5 text-error">
            <KitIcon name="WarningTriangleOutline" size={16} className="mt-0.5 shrink-0" />
            {error}
          </Text>
        ) : (
          <Text type="caption" className="truncate text-neutral-medium">
            {`${samples.join(", ")}...`}
          </Text>
        )}
      </div>
    </div>
  );
};
