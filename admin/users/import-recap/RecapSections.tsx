/*
 * Lays out a recap as a row of cards: imported, activated, updated and deactivated people first,
 * then whoever was refused or failed. The raw lists are grouped or flattened once per recap, each
 * card gets its count, texts and table from them, and its download is built from the same lists
 * only when asked for. An outcome without people has no card, and a notice takes their place when
 * no list holds anything.
 */
import { useMemo } from "react";
import { useTranslation } from "react-i18next";
import { Alert } from "../../../ui/feedback/Alert";
import { exportRecapWorkbook } from "./exportRecapWorkbook";
import { addedSheet, changesSheet, usersSheet } from "./recapExports";
import { RefusedSection } from "./RefusedSection";
import { changesOf, countRows, groupByReason, type UserImportRecap } from "./userImportRecap";
import { UserImportRecapSection } from "./UserImportRecapSection";
import { UsersImportRecapAdded } from "./UsersImportRecapAdded";
import { UsersImportRecapUpdated } from "./UsersImportRecapUpdated";

interface RecapSectionsProps {
  data: UserImportRecap;
  /** Nothing has been done yet. */
  isFuture: boolean;
}

/** What an import does, one card for each kind of outcome. */
export const RecapSections = ({ data, isFuture }: RecapSectionsProps) => {
  const { t } = useTranslation("usersImport");
  // Worked out again only when data is another object, so the caller should pass a stable one; a
  // new object on each render would undo the memo.
  const { errors, failures, changes } = useMemo(
    () => ({
      errors: groupByReason(data.error),
      failures: groupByReason(data.failure),
      changes: changesOf(data),
    }),
    [data],
  );
  const { add = [], activate = [], deactivate = [] } = data;
  const texts = "views.UsersImportRecapView";
  // Changes hold one entry for each field: a person with a new phone and a new last name gives two
  // entries but counts once here.
  const changed = countRows(changes);
  const hasDone = add.length + activate.length + deactivate.length + changes.length > 0;

  // Only the legend has a future form: "imported" reads legends.imported_future before the import
  // and legends.imported after it, while the subtitle and the file name stay the same.
  const section = (name: "activated" | "deactivated" | "imported" | "updated", count: number) => ({
    count,
    legend: t(`${texts}.legends.${name}${isFuture ? "_future" : ""}`, { count }),
    label: t(`${texts}.subtitles.${name}`),
    file: t(`${texts}.fileName.${name}`),
  });
  // For "imported" the download is made from add itself and not from users, so that name must go
  // with the add list.
  const listed = (
    name: "activated" | "deactivated" | "imported",
    users: NonNullable<UserImportRecap["add" | "activate"]>,
  ) => {
    // The card has no props for label and file; what is left in frame, count and legend, is spread
    // into it.
    const { label, file, ...frame } = section(name, users.length);
    if (!users.length) return null;
    return (
      <UserImportRecapSection
        {...frame}
        tint={name === "deactivated" ? "neutral" : "success"}
        items={[
          {
            id: name,
            title: label,
            content: <UsersImportRecapAdded label={label} users={users} />,
          },
        ]}
        onDownload={() =>
          exportRecapWorkbook(file, [
            name === "imported" ? addedSheet(t, file, add) : usersSheet(t, file, users),
          ])
        }
      />
    );
  };
  const { label, file, ...updated } = section("updated", changed);

  return (
    <>
      {listed("imported", add)}
      {listed("activated", activate)}
      {changes.length > 0 && (
        <UserImportRecapSection
          {...updated}
          tint="warning"
          items={[
            {
              id: "updated",
              title: label,
              content: (
                <UsersImportRecapUpdated
                  label={label}
                  changes={changes}
                  isEmailEdit={Boolean(data.updateMail?.length) && !data.update?.length}
                />
              ),
            },
          ]}
          onDownload={() => exportRecapWorkbook(file, [changesSheet(t, file, changes)])}
        />
      )}
      {listed("deactivated", deactivate)}
      <RefusedSection groups={errors} kind="errored" isFuture={isFuture} />
      <RefusedSection groups={failures} kind="failed" isFuture={isFuture} />
      {!hasDone && !data.error?.length && !data.failure?.length && (
        <Alert>{t(`${texts}.nothingToProcess`)}</Alert>
      )}
    </>
  );
};
