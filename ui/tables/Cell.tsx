import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { Text } from "../text/Text";

interface CellProps {
  value?: unknown;
  className?: string;
}

/** A value as text: a date in the short form of the language, and "N/A" for none, 0 included. */
export const Cell = ({ value, className }: CellProps) => {
  const { t } = useTranslation("common");
  if (value instanceof Date)
    return (
      <Text as="span" className="block">
        {t("dates.short", { date: value })}
      </Text>
    );
  if (!value)
    return (
      <Text as="span" className="block text-neutral-medium">
        {t("table.cell.notSpecified")}
      </Text>
    );
  return (
    <Text as="span" className={cn("block", className)}>
      {value as ReactNode}
    </Text>
  );
};

export const BoldCell = ({ value }: Pick<CellProps, "value">) => (
  <Cell value={value} className="font-bold" />
);
