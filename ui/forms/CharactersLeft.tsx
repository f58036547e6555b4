import { useContext } from "react";
import { useWatch } from "react-hook-form";
import { cn } from "../cn";
import { Text } from "../text/Text";
import { SchemaContext } from "./SchemaContext";
import { maximumLength } from "./schemaFacts";
import { useFormTexts } from "./useFormTexts";

interface CharactersLeftProps {
  name: string;
  /** The form's own words for it. */
  say?: ((count: number) => string) | undefined;
}

/** How much may still be written in a field, by the form's schema. */
export const CharactersLeft = ({ name, say }: CharactersLeftProps) => {
  const t = useFormTexts();
  const schema = useContext(SchemaContext);
  const text: unknown = useWatch({ name });
  const maximum = schema && maximumLength(schema, name);
  if (maximum === undefined) return null;

  // As the schema counts: an emoji is one character.
  const left = maximum - (typeof text === "string" ? Array.from(text).length : 0);
  return (
    <Text type="note" className={cn("text-right", left < 0 ? "text-error" : "text-neutral-medium")}>
      {left < 0
        ? t("errors.extraCharacters", { count: -left })
        : (say?.(left) ?? t("remainingCharacters", { count: left }))}
    </Text>
  );
};
