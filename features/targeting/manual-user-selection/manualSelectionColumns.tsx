/*
 * Defines the columns of the table in which people are picked by hand. On a wide screen name,
 * email and status each have a column; otherwise the last two are hidden and the name cell takes
 * over their content.
 */
import type { TFunction } from "i18next";
import type { DataColumn } from "../../../ui/tables/columns";
import { MailAddress } from "../../../ui/text/MailAddress";
import { Text } from "../../../ui/text/Text";
import type { CohortManualSelectorQuery } from "./ManualUserSelection.generated";
import { UserStatusChip } from "./UserStatusChip";

/**
 * Derived from the query, so a cell can only read fields that the query asks for.
 */
type Person = CohortManualSelectorQuery["usersPagination"]["edges"][number]["node"];
type Texts = TFunction<"cohort", "components.cohortManualSelector">;

/**
 * Either name may be missing and then becomes empty text.
 */
const Name = ({ firstName, lastName }: Person) => (
  <Text semibold>{`${lastName?.toUpperCase() ?? ""} ${firstName ?? ""}`}</Text>
);

/** All that phones have room for. */
const NameWithDetails = (person: Person) => (
  <>
    <Name {...person} />
    <Text type="caption" className="mb-1 wrap-anywhere text-neutral-medium">
      <MailAddress>{person.email}</MailAddress>
    </Text>
    {person.status !== "ACTIVATED" && <UserStatusChip status={person.status} />}
  </>
);

/**
 * CohortManualSelector starts out sorted by the id "fullName", so that id has to stay the same in
 * both places.
 */
export const manualSelectionColumns = (t: Texts, isWide: boolean): DataColumn<Person>[] => [
  {
    id: "fullName",
    header: t("table.columns.fullName.label"),
    sortable: true,
    // The narrow cell leaves out the chip for ACTIVATED people, whereas the status column shows
    // one for every status.
    cell: (person) => (isWide ? <Name {...person} /> : <NameWithDetails {...person} />),
  },
  {
    id: "email",
    header: t("table.columns.email.label"),
    sortable: true,
    hidden: !isWide,
    cell: ({ email }) => <MailAddress>{email}</MailAddress>,
  },
  {
    id: "status",
    header: t("table.columns.status.label"),
    sortable: true,
    hidden: !isWide,
    cell: ({ status }) => <UserStatusChip status={status} />,
  },
];
