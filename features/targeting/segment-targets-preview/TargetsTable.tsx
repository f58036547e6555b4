/*
 * Builds the columns for a table of people and turns presses on the buttons of a row into a new
 * selection value. Nothing is stored here: toggleUser makes the new value, onChange hands it up,
 * and it returns as a prop. Sorting and paging pass straight through to DataTable, with the ids of
 * the sortable columns serving as the server's sort fields.
 */
import type { TFunction } from "i18next";
import { useTranslation } from "react-i18next";
import type { UserSegmentPreviewSortField } from "../../../core/graphql/types.generated";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import type { DataColumn } from "../../../ui/tables/columns";
import { DataTable, type DataTableProps } from "../../../ui/tables/DataTable";
import { MailAddress } from "../../../ui/text/MailAddress";
import { Text } from "../../../ui/text/Text";
import type { UserSegmentSelectionValue } from "../user-segment-record/userSegmentSelectionValue";
import { TargetButtons } from "./TargetButtons";
import { currentReason, toggleUser } from "./toggleUser";
import type { UserSegmentPreviewRecordFragment } from "./UserSegmentTargetsPreview.generated";

interface Editing {
  value: UserSegmentSelectionValue;
  onChange: (value: UserSegmentSelectionValue) => void;
}

/**
 * The omitted props are set by TargetsTable itself. The rest are spread after them, so leaving
 * them out of the type is what keeps a caller from replacing them.
 */
interface TargetsTableProps
  extends
    Omit<
      DataTableProps<UserSegmentPreviewRecordFragment, UserSegmentPreviewSortField>,
      "columns" | "label" | "rowKey"
    >,
    Editing {}

/** Phones show the address under the name, so that the buttons stay in sight. */
const columnsOf = (
  t: TFunction<"userSegment", "userSegmentTargetsPreview.table">,
  isWide: boolean,
  { value, onChange }: Editing,
): DataColumn<UserSegmentPreviewRecordFragment, UserSegmentPreviewSortField>[] => [
  {
    id: "LAST_NAME",
    header: t("columns.fullName.header"),
    sortable: true,
    width: 160,
    cell: ({ node }) => (
      <>
        <Text semibold>
          {node.lastName.toUpperCase()} {node.firstName}
        </Text>
        {!isWide && (
          <Text type="caption" className="truncate text-neutral-medium">
            {node.email}
          </Text>
        )}
      </>
    ),
  },
  {
    id: "EMAIL",
    header: t("columns.email.header"),
    sortable: true,
    width: 160,
    maxWidth: 220,
    isCut: true,
    hidden: !isWide,
    cell: ({ node }) => (
      <Text>
        <MailAddress>{node.email}</MailAddress>
      </Text>
    ),
  },
  {
    id: "ACTIONS",
    header: t("columns.actions.header"),
    width: 100,
    align: "end",
    isActions: true,
    // The reason in the row is the server's last answer, and the lists of now go before it. If it
    // says NOT_MATCHED and include is pressed, the id joins includedUserIds and currentReason
    // gives INCLUDED on the next render, before any new answer.
    cell: ({ node, reason }) => (
      <TargetButtons
        name={`${node.firstName} ${node.lastName}`}
        reason={currentReason(value, node.userId, reason)}
        selectionType={value.selectionType}
        onInclude={() => onChange(toggleUser(value, "includedUserIds", node.userId))}
        onExclude={() => onChange(toggleUser(value, "excludedUserIds", node.userId))}
      />
    ),
  },
];

/** The company's people, each with the way into the segment or out of it. */
export const TargetsTable = ({ value, onChange, ...props }: TargetsTableProps) => {
  const { t } = useTranslation("userSegment", { keyPrefix: "userSegmentTargetsPreview.table" });
  // Hides the address column and shows the address under the name, or the reverse, so that it
  // appears once at either width.
  const isWide = useMediaWidth("tablet");
  return (
    <DataTable
      label={t("label")}
      columns={columnsOf(t, isWide, { value, onChange })}
      rowKey={({ node }) => node.userId}
      {...props}
    />
  );
};
