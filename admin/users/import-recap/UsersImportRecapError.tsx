/*
 * Sets up the recap table for people refused for one reason. It has the columns of the plain list
 * of people, plus one for the field at fault, which the caller switches on through hasField.
 */
import { useTranslation } from "react-i18next";
import { emailOf } from "./emailOf";
import { compareUsers, nameOf, rowNumber, userKey, userTexts } from "./recapColumns";
import { recapFieldLabel } from "./recapFieldLabel";
import { RecapTable } from "./RecapTable";
import type { RecapUser } from "./userImportRecap";

interface UsersImportRecapErrorProps {
  label: string;
  users: readonly RecapUser[];
  /** Tells which field is wrong: several can be in the same way. */
  hasField: boolean;
}

/** People who were refused for the same reason. */
export const UsersImportRecapError = ({ label, users, hasField }: UsersImportRecapErrorProps) => {
  // Used for the headers; the other texts of the table come through the name "Error" and must lie
  // under the same prefix.
  const { t } = useTranslation("usersImport", { keyPrefix: "components.UsersImportRecapError" });
  return (
    <RecapTable
      name="Error"
      label={label}
      rows={users}
      rowKey={userKey}
      texts={userTexts}
      compare={compareUsers}
      columns={[
        { id: "name", header: t("name"), sortable: true, width: 200, cell: nameOf },
        { id: "email", header: t("email"), sortable: true, width: 240, cell: emailOf },
        {
          id: "field",
          header: t("field"),
          sortable: true,
          width: 160,
          hidden: !hasField,
          // Someone without a field gets an empty cell, and recapFieldLabel isn't called.
          cell: ({ field }) => field && recapFieldLabel(field),
        },
        { id: "rowIndex", header: t("rowIndex"), sortable: true, width: 120, cell: rowNumber },
      ]}
    />
  );
};
