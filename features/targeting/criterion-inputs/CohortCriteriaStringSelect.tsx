/*
 * Lets a person build a list of texts, which the caller holds; only the text being typed is kept
 * here. Enter, the confirm button and leaving the field all end in the same add step, while a
 * click on a tag reports the list without it. The messages are worked out from the value on each
 * render.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import * as z from "zod/mini";
import { IconButton } from "../../../ui/controls/IconButton";
import { Tag } from "../../../ui/controls/Tag";
import { TextField } from "../../../ui/forms/TextField";
import { Text } from "../../../ui/text/Text";
import { RuleMessages } from "./RuleMessages";
import { ruleErrors } from "./ruleErrors";

/**
 * Without a rule from the caller, a missing list is as valid as a filled one.
 */
const anyTexts = z.optional(z.nullable(z.array(z.string())));

interface CohortCriteriaStringSelectProps {
  value: readonly string[] | null | undefined;
  onChange: (value: string[]) => void;
  validationSchema?: z.ZodMiniType;
  placeholder?: string;
  /** Said of an empty list. */
  empty?: string;
  /** Names the field. */
  "aria-label": string;
}

/** Texts that a person types one by one. One that still stands in the field when it is left counts too. */
export const CohortCriteriaStringSelect = ({
  value,
  onChange,
  validationSchema = anyTexts,
  placeholder,
  empty,
  "aria-label": label,
}: CohortCriteriaStringSelectProps) => {
  const { t } = useTranslation("cohort", { keyPrefix: "components" });
  const [text, setText] = useState("");
  const texts = value ?? [];

  // Leaving the field for the confirm button may run this twice; the second time the field is
  // already empty, so nothing is added again.
  const add = () => {
    const added = text.trim();
    setText("");
    // With ["a"] held, " b " reports ["a", "b"], while "a" only empties the field. Keeping out
    // duplicates also matters to the tags, which use their text as key and are removed by it.
    if (added && !texts.includes(added)) onChange([...texts, added]);
  };

  return (
    <div className="flex flex-col gap-3">
      <div className="flex gap-2">
        <TextField
          aria-label={label}
          placeholder={placeholder}
          autoComplete="off"
          value={text}
          onChange={({ target }) => setText(target.value)}
          onKeyDown={(event) => {
            // Emptied here, the text isn't added when the field is left afterwards.
            if (event.key === "Escape") setText("");
            if (event.key !== "Enter") return;
            // Enter would otherwise submit a form around the field.
            event.preventDefault();
            add();
          }}
          // Whoever looks something up in another window hasn't left the field.
          onBlur={({ target }) => target !== document.activeElement && add()}
        />
        <IconButton
          icon="CheckOutline"
          label={t("cohortCriteriaConfirm")}
          variant="plain"
          color="primary"
          onClick={add}
          className="shrink-0"
        />
      </div>
      {texts.length > 0 ? (
        <ul className="flex flex-wrap gap-1.5">
          {texts.map((entry) => (
            <li key={entry} className="max-w-full">
              <Tag
                color="primary"
                iconRight="CrossOutline"
                onClick={() => onChange(texts.filter((other) => other !== entry))}
              >
                <span className="sr-only">{t("cohortCriteriaStringSelect.remove")} </span>
                {entry}
              </Tag>
            </li>
          ))}
        </ul>
      ) : (
        <Text type="caption" className="text-neutral-medium">
          {empty ?? t("cohortCriteriaStringSelect.empty")}
        </Text>
      )}
      <RuleMessages messages={ruleErrors(validationSchema, value)[""]} />
    </div>
  );
};
