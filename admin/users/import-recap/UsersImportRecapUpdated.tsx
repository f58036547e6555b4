/*
 * Lists changes with one row for each changed field, so a person with two new values stands in two
 * rows. That is why the row key joins the person's id with the field, as in "1 phone" and "1
 * lastName". Old and new value share one cell, which can't be sorted and so has no entry in
 * compare.
 */
import { useTranslation } from "react-i18next";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { emailOf } from "./emailOf";
import { formatRecapValue } from "./formatRecapValue";
import { changeTexts, compareUsers, nameOf } from "./recapColumns";
import { recapFieldLabel } from "./recapFieldLabel";
import { RecapTable } from "./RecapTable";
import type { RecapChange } from "./userImportRecap";

interface UsersImportRecapUpdatedProps {
  label: string;
  changes: readonly RecapChange[];
  /** Nothing but addresses to sign in with has changed. */
  isEmailEdit: boolean;
}

/**
 * Shows the old value, an arrow and the new value, both written by formatRecapValue for the field
 * they belong to.
 */
const Modification = ({ updatedKey, oldValue, newValue }: RecapChange) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "components.UsersImportRecapUpdated" });
  // Trimmed so that an old value of nothing but spaces also shows the text for empty.
  const before = formatRecapValue(updatedKey, oldValue).trim();
  return (
    <span className="inline-flex flex-wrap items-center gap-x-2">
      {before || <span className="text-neutral-medium">{t("empty")}</span>}
      <KitIcon name="ArrowRightOutline" size={14} className="text-neutral-medium" />
      <span className="text-primary-dark">{formatRecapValue(updatedKey, newValue)}</span>
    </span>
  );
};
/**
 * Wraps the component because Modification calls a hook, which needs a component of its own rather
 * than a plain cell function.
 */
const modificationCell = (change: RecapChange) => <Modification {...change} />;

const compare = {
  name: compareUsers.name,
  email: compareUsers.email,
  // Sorts by the raw key and not by the label on screen, so the order may differ from that of the
  // labels.
  updatedKey: (a: RecapChange, b: RecapChange) => a.updatedKey.localeCompare(b.updatedKey),
};

/** What changes of whom, field by field. */
export const UsersImportRecapUpdated = ({
  label,
  changes,
  isEmailEdit,
}: UsersImportRecapUpdatedProps) => {
  const { t } = useTranslation("usersImport", { keyPrefix: "components.UsersImportRecapUpdated" });
  return (
    <RecapTable
      name="Updated"
      label={label}
      rows={changes}
      rowKey={({ id, updatedKey }) => `${id} ${updatedKey}`}
      texts={changeTexts}
      compare={compare}
      columns={[
        { id: "name", header: t("name"), sortable: true, width: 180, cell: nameOf },
        { id: "email", header: t("email"), sortable: true, width: 220, cell: emailOf },
        {
          id: "updatedKey",
          header: t("updatedKey"),
          sortable: true,
          width: 160,
          // When only addresses changed, the same text stands in each row instead of the field's
          // label.
          cell: ({ updatedKey }) => (isEmailEdit ? t("emailEdit") : recapFieldLabel(updatedKey)),
        },
        {
          id: "modfication",
          header: t("modfication"),
          width: 260,
          cell: modificationCell,
        },
      ]}
    />
  );
};
