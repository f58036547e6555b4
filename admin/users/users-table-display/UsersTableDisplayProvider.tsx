/*
 * Gathers the built-in and the company's custom columns, and keeps in local storage which of them
 * are shown. Once the company's fields have loaded, chosen columns that no longer exist are
 * removed from the stored choice. The result is memoized and provided to the components below,
 * which change it through the toggle alone.
 */
import { useEffect, useMemo, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { useLocalStorageState } from "../../../ui/hooks/useLocalStorageState";
import { builtInFields, byLabel, pruneFields, toggleField, type DisplayMap } from "./displayFields";
import { useUsersCustomsFieldsAdditionalTableDisplayQuery } from "./UsersTableDisplay.generated";
import { UsersTableDisplayContext } from "./UsersTableDisplayContext";

/**
 * Kept outside the component so that the default is the same object on every render.
 */
const nothingShown: DisplayMap = {};

/** Which optional columns this browser shows in lists of people. */
export const UsersTableDisplayProvider = ({ children }: { children: ReactNode }) => {
  const { t } = useTranslation();
  const [displayMap, setDisplayMap] = useLocalStorageState("userTableDisplay", nothingShown);
  const { data } = useUsersCustomsFieldsAdditionalTableDisplayQuery();
  const customFields = data?.viewer?.company?.customFields;

  // Built-in labels are translated here while custom ones come as the company wrote them; a change
  // of language or of the company's fields rebuilds the list.
  const fields = useMemo(
    () =>
      byLabel([
        ...builtInFields.map(({ key, labelKey, type }) => ({
          key,
          label: t(labelKey),
          custom: false,
          type,
        })),
        ...(customFields ?? []).map(({ key, label, type }) => ({ key, label, custom: true, type })),
      ]),
    [customFields, t],
  );
  // Until the answer is there, only the built-in fields are known. Pruning then would drop a
  // stored "salary" column on every load, before the company's fields could vouch for it.
  const isKnown = customFields !== undefined;
  // pruneFields returns the same map when nothing is gone, so an unchanged choice isn't replaced
  // by a copy.
  useEffect(() => {
    if (isKnown) setDisplayMap((map) => pruneFields(map, fields));
  }, [isKnown, fields, setDisplayMap]);

  // Shown columns come from the stored entries, so they keep the label they had when chosen, even
  // if the list of fields now has another.
  const display = useMemo(
    () => ({
      fields,
      displayMap,
      displayTable: byLabel(Object.values(displayMap)),
      // Works from the latest map, not from the one rendered, so two quick toggles don't overwrite
      // each other.
      toggleShowHideField: (field: (typeof fields)[number]) =>
        setDisplayMap((map) => toggleField(map, field)),
    }),
    [fields, displayMap, setDisplayMap],
  );
  return <UsersTableDisplayContext value={display}>{children}</UsersTableDisplayContext>;
};
