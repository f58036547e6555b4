/*
 * Shows page sizes as a group of toggles with a caption beside it; the caller holds the chosen
 * size and passes it back as `value`.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { ToggleGroup } from "../controls/ToggleGroup";
import { Text } from "../text/Text";

interface PageSizerProps {
  sizes?: readonly number[];
  value: number;
  onChange: (size: number) => void;
  className?: string;
}

export const PageSizer = ({ sizes = [10, 25, 50], value, onChange, className }: PageSizerProps) => {
  const { t } = useTranslation("common");
  // The toggles work with strings: 25 goes in as "25" and comes back through Number as 25.
  return (
    <div className={cn("flex items-center gap-2", className)}>
      <ToggleGroup
        aria-label={t("components.pageSizer.elements")}
        options={sizes.map((size) => ({ value: String(size), label: String(size) }))}
        value={String(value)}
        onChange={(size) => onChange(Number(size))}
      />
      <Text as="span">{t("components.pageSizer.elements")}</Text>
    </div>
  );
};
