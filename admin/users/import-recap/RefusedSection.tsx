/*
 * Draws the card for people who were refused or whose import failed, with one accordion item for
 * each reason. Both kinds share the counts, the download and the layout; they differ in tint,
 * texts and inner table. Refused people get the error table, which can show the field at fault,
 * and failed ones the plain table of people.
 */
import { useTranslation } from "react-i18next";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Translation } from "../../../ui/text/Translation";
import { exportRecapWorkbook } from "./exportRecapWorkbook";
import { recapErrorLabel } from "./recapErrorLabel";
import { reasonSheets } from "./recapExports";
import { UserImportRecapSection } from "./UserImportRecapSection";
import { countRows, type ReasonGroup } from "./userImportRecap";
import { UsersImportRecapAdded } from "./UsersImportRecapAdded";
import { UsersImportRecapError } from "./UsersImportRecapError";

interface RefusedSectionProps {
  groups: ReasonGroup[];
  /** Refused from the start, or failed while it was done. */
  kind: "errored" | "failed";
  /**
   * Changes the wording of "errored" only: the legend of "failed" has no future form.
   */
  isFuture: boolean;
}

const texts = "views.UsersImportRecapView";

/** What alone doesn't say which cell of the row is wrong. */
const vague = ["INVALID_INTEGER", "UNKNOWN"];

/**
 * Fields "phone" and "email" make a set of two, so this is true. A missing field counts as a value
 * of its own: undefined beside "phone" gives true as well.
 */
const concernsSeveral = (users: ReasonGroup["users"]) =>
  new Set(users.map(({ field }) => field)).size > 1;

/** Whoever was not imported, by reason. */
export const RefusedSection = ({ groups, kind, isFuture }: RefusedSectionProps) => {
  const { t } = useTranslation("usersImport");
  // Stands after the hook, because React needs the same hooks to run on each render.
  if (!groups.length) return null;
  const isErrored = kind === "errored";
  // This counts rows of the file, total counts entries under the reasons. Take one row refused for
  // its address and its phone, and another for its address only: rows is 2 and total is 3.
  const rows = countRows(groups.flatMap(({ users }) => users));
  const total = groups.reduce((sum, { users }) => sum + users.length, 0);
  return (
    <UserImportRecapSection
      tint={isErrored ? "danger" : "warning"}
      count={rows}
      legend={
        <>
          {t(`${texts}.legends.${kind}${isErrored && isFuture ? "_future" : ""}`, { count: rows })}
          {", "}
          <Translation
            i18nKey={`usersImport:${texts}.legends.${isErrored ? "error" : "failure"}_count`}
            count={total}
            values={{ errorsTotalCount: total, failureTotalCount: total }}
            components={{ warn: <span className="text-error" /> }}
          />
        </>
      }
      items={groups.map(({ reason, users }) => {
        // Kept as plain text because it also names the table inside; the title may wrap it with
        // icons.
        const label = `${users.length} ${recapErrorLabel(t, reason, users.length)}`;
        return {
          id: reason,
          title: isErrored ? (
            <span className="flex items-center gap-2 text-error">
              <KitIcon name="WarningTriangleOutline" className="shrink-0" />
              {label}
              {reason === "NOT_PART_OF_COMPANY" && (
                <Tooltip placement="top" label={t(`${texts}.errors.notPartOfCompanyDisclaimer`)}>
                  <KitIcon name="InfoCircleOutline" />
                </Tooltip>
              )}
            </span>
          ) : (
            label
          ),
          content: isErrored ? (
            <UsersImportRecapError
              label={label}
              users={users}
              hasField={vague.includes(reason) || concernsSeveral(users)}
            />
          ) : (
            <UsersImportRecapAdded label={label} users={users} />
          ),
        };
      })}
      onDownload={() =>
        exportRecapWorkbook(t(`${texts}.fileName.${kind}`), reasonSheets(t, groups))
      }
    />
  );
};
