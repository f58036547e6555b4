/*
 * Sets up the recap table for people whose name, address and row are all there is to tell: the
 * added, activated, deactivated and failed ones.
 */
import { useTranslation } from "react-i18next";
import { emailOf } from "./emailOf";
import { compareUsers, nameOf, rowNumber, userKey, userTexts } from "./recapColumns";
import { RecapTable } from "./RecapTable";
import type { RecapUser } from "./userImportRecap";

interface UsersImportRecapAddedProps {
  label: string;
  users: readonly RecapUser[];
}

/** People with their row in the file. */
export const UsersImportRecapAdded = ({ label, users }: UsersImportRecapAddedProps) => {
  // Gives the column headers only. RecapTable finds the search and empty texts through the name
  // "Added", so both must point to the same part of the translations.
  const { t } = useTranslation("usersImport", { keyPrefix: "components.UsersImportRecapAdded" });
  return (
    <RecapTable
      name="Added"
      label={label}
      rows={users}
      rowKey={userKey}
      texts={userTexts}
      compare={compareUsers}
      columns={[
        { id: "name", header: t("name"), sortable: true, width: 200, cell: nameOf },
        { id: "email", header: t("email"), sortable: true, width: 240, cell: emailOf },
        { id: "rowIndex", header: t("rowIndex"), sortable: true, width: 120, cell: rowNumber },
      ]}
    />
  );
};
