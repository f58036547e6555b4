/*
 * Lets the user pick a scheme in two stages: a tab first, then an entry under it. The open tab is
 * local state, while the chosen id lives in the surrounding form's "domain" field, which a parent
 * must provide through the form context. Groups show a select of their children, and the leaves
 * share one tab of radio boxes. Changing tab empties the field, so the form can't keep a choice
 * that is no longer visible.
 */
import { useState } from "react";
import { useFormContext, useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { FormField } from "../../../ui/forms/FormField";
import { Select } from "../../../ui/forms/inputs/select/Select";
import { Tabs } from "../../../ui/navigation/Tabs";
import { Text } from "../../../ui/text/Text";
import { SelectionBox } from "../funnel-frame/SelectionBox";
import { firstTab, OTHER, splitSchemas, type Schema } from "./domainTabs";
import type { DomainValues } from "./SubventionDomainStep";

/**
 * The list has to be loaded before this mounts, because the first tab is worked out from it.
 */
interface DomainChoiceProps {
  schemas: readonly Schema[];
  /** The scheme that the allowance already has. */
  chosenId: string | undefined;
}

/** The schemes by heading: a list of occasions, or boxes for those that stand alone. */
export const DomainChoice = ({ schemas, chosenId }: DomainChoiceProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionDomainStep" });
  const { setValue } = useFormContext<DomainValues>();
  // Watched so that the selected box and the description beside the select follow the field.
  const domain = useWatch<DomainValues, "domain">({ name: "domain" });
  // Worked out at mount only; a later change of schemas or chosenId doesn't move the open tab.
  const [tab, setTab] = useState(() => firstTab(schemas, chosenId));
  const { groups, leaves } = splitSchemas(schemas);
  // Undefined when the open tab is no group's id, which hides the select.
  const occasions = groups.find(({ id }) => id === tab)?.childrenPagination.nodes;

  // The boxes write to the form through this function. It marks the field dirty and validates at
  // once, so the form's validity follows each click.
  const choose = (id: string) =>
    setValue("domain", id, { shouldDirty: true, shouldValidate: true });
  // Returns the click handler for one tab. The empty string it writes is refused by the schema in
  // SubventionDomainStep, so the form becomes invalid until something under the new tab is chosen.
  const openTab = (id: string) => () => {
    setTab(id);
    choose("");
  };

  // The tab for leaves is present even without any, but disabled. The select is bound by its
  // FormField's name, whereas the boxes compare their id with the watched value.
  return (
    <>
      <Tabs
        options={[
          ...groups.map(({ id, name, description }) => ({
            label: name,
            ...(description && { tooltip: description }),
            selected: tab === id,
            onClick: openTab(id),
          })),
          {
            label: t("other.label"),
            selected: tab === OTHER,
            disabled: leaves.length === 0,
            onClick: openTab(OTHER),
          },
        ]}
      />
      {tab === OTHER && (
        <div role="radiogroup" aria-label={t("other.label")} className="flex flex-wrap gap-4">
          {leaves.map(({ id, name, icon, description }) => (
            <div key={id} className="min-w-50 flex-1 md:max-w-70">
              <SelectionBox
                type="radio"
                id={id}
                name="domain"
                title={name}
                icon={icon?.file.url}
                tooltip={description}
                selected={domain === id}
                onClick={() => choose(id)}
              />
            </div>
          ))}
        </div>
      )}
      {occasions && (
        <div className="flex flex-col gap-4 md:flex-row md:items-end">
          <FormField name="domain" label={t("giftOccasion.label")} className="md:w-1/3">
            <Select
              placeholder={t("placeholder")}
              options={occasions.map(({ id, name }) => ({ value: id, label: name }))}
            />
          </FormField>
          <Text className="text-neutral-medium md:flex-1 md:pb-3">
            {occasions.find(({ id }) => id === domain)?.description}
          </Text>
        </div>
      )}
    </>
  );
};
