import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import type { ZodMiniType } from "zod/mini";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import type { CriterionProps } from "../editor/cohortCriteria";
import { ListCriterion } from "./ListCriterion";

interface MetadataCriterionProps extends CriterionProps<string[]> {
  name: "contract" | "jobTitle" | "worksite";
  /** The values that occur in the company; nothing while they are on their way. */
  entries: readonly { value: string | null }[] | undefined;
  error: unknown;
  onRetry: () => unknown;
  validationSchema: ZodMiniType;
  children?: ReactNode;
}

/** A list of what occurs among the company's people. */
export const MetadataCriterion = ({
  entries,
  error,
  onRetry,
  ...props
}: MetadataCriterionProps) => {
  const { t } = useTranslation("cohort", { keyPrefix: "criterias" });
  const occurring = entries?.flatMap(({ value }) => value || []) ?? [];
  // What nobody has any more stays in sight while it is chosen, to be taken back.
  const values = [...new Set([...occurring, ...(props.value ?? [])])];

  const instead = () => {
    if (entries) return values.length ? undefined : <Text>{t(`${props.name}.empty`)}</Text>;
    if (error) return <QueryError size="small" onRetry={onRetry} />;
    return <Skeleton.Typography rows={4} />;
  };
  return (
    <ListCriterion
      {...props}
      items={values.map((value) => ({ value, label: value }))}
      instead={instead()}
    />
  );
};
