import { useId, type ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { TextInput } from "../../../ui/forms/TextInput";
import type { NumberKind } from "../../../ui/forms/inputs/readNumber";
import { useFormTexts } from "../../../ui/forms/useFormTexts";
import { Text } from "../../../ui/text/Text";
import { isUnreadable } from "./customFieldBounds";

interface FilterInputRowProps extends Pick<ComponentProps<"input">, "onBlur"> {
  /** Stands in the field, and names it. */
  label: string;
  /** Stays beside the field once something is typed. */
  caption?: string;
  value: string;
  /** Says so when the text is no such number. */
  number?: NumberKind;
  onChange: (text: string) => void;
  onSubmit: () => void;
  /** The person goes on to the next field. */
  onTab?: () => void;
}

/** A condition that is typed, and holds once it is sent. */
export const FilterInputRow = ({
  label,
  caption,
  value,
  number,
  onChange,
  onSubmit,
  onTab,
  ...props
}: FilterInputRowProps) => {
  const { t } = useTranslation();
  const formTexts = useFormTexts();
  const errorId = useId();
  const isWrong = number !== undefined && isUnreadable(value, number);
  return (
    <div className="flex flex-wrap items-center gap-2 p-2">
      {caption && (
        <Text type="caption" as="span" className="w-8 shrink-0 text-neutral-medium">
          {caption}
        </Text>
      )}
      <TextInput
        inputMode={number ? "numeric" : undefined}
        error={isWrong}
        aria-describedby={isWrong ? errorId : undefined}
        placeholder={label}
        aria-label={label}
        value={value}
        onChange={(event) => onChange(event.target.value)}
        onKeyDown={(event) => {
          if (event.key === "Enter") onSubmit();
          if (event.key === "Tab") onTab?.();
        }}
        {...props}
      />
      <Button
        variant="ghost"
        color="neutral"
        size="small"
        iconOnly="ArrowRightOutline"
        aria-label={`${t("users.usersTableSortFilterPopover.apply")} (${label})`}
        onClick={onSubmit}
      />
      {isWrong && (
        <Text id={errorId} role="alert" type="caption" className="w-full text-error">
          {formTexts("forms:errors.number")}
        </Text>
      )}
    </div>
  );
};
