/*
 * Offers page sizes in a native select and hands the chosen one on as a number; the caller's
 * `value` decides which is shown.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { NativeSelect } from "../forms/inputs/NativeSelect";

const pageSizes = [10, 20, 50, 100, 150, 200];

interface PageSizeSelectProps {
  value: number;
  max: number;
  onChange: ((size: number) => void) | undefined;
  className?: string;
}

/** The smallest size is always offered, the others up to the largest one allowed. */
export const PageSizeSelect = ({ value, max, onChange, className }: PageSizeSelectProps) => {
  const { t } = useTranslation("users");
  const perPage = t("users.usersTable.tablePagination.perPage");
  // A max of 50 leaves 10, 20 and 50; a max of 5 still leaves 10, so the list is never empty.
  const options = pageSizes
    .filter((size, i) => i === 0 || size <= max)
    .map((size) => ({ value: String(size), label: `${size} ${perPage}` }));

  return (
    <NativeSelect
      aria-label={perPage}
      options={options}
      value={String(value)}
      onChange={({ target }) => onChange?.(Number(target.value))}
      className={cn("w-40 flex-none", className)}
    />
  );
};
