/*
 * Describes the columns of the allowance table: headers, widths, which ones can be sorted, and how
 * each cell is drawn from a row. Formatters, the current time and the text for missing values are
 * set up once per render and shared by the cells. The callbacks given to the hook are passed on
 * unchanged to the action menu in the last column.
 */
import type { TFunction } from "i18next";
import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import type { SubventionArgsSorter } from "../../../core/graphql/types.generated";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { useNow } from "../../../core/timing/useNow";
import { KitIcon } from "../../../ui/icons/KitIcon";
import type { DataColumn } from "../../../ui/tables/columns";
import { Text } from "../../../ui/text/Text";
import type { SubventionsListItemFragment } from "./AllowancesList.generated";
import { countGrantees } from "./countGrantees";
import { SubventionActions, type SubventionActionsProps } from "./SubventionActions";
import { SubventionsListStateCell } from "./SubventionsListStateCell";
import { unitAmount } from "./unitAmount";

/**
 * The list sends a sorted column's id to the API as the name of the sorter field, so a sortable
 * column must have one of these ids. The creation date is left out, as no column shows it.
 */
export type SubventionSort = Exclude<keyof SubventionArgsSorter, "createdAt">;

/**
 * Only a fund is called one; any other type reads as a discount. A row without a type gets no
 * caption.
 */
const kindOf = (t: TFunction, { type }: SubventionsListItemFragment) =>
  type && t(`SubventionsList.type.${type === "FUND" ? "fund" : "discount"}`);

/**
 * Keeps a figure on one line, with digits of equal width so that numbers line up from row to row.
 */
const Strong = ({ children }: { children: string }) => (
  <strong className="whitespace-nowrap tabular-nums">{children}</strong>
);

export const useSubventionsColumns = (
  actions: Omit<SubventionActionsProps, "subvention">,
): DataColumn<SubventionsListItemFragment, SubventionSort>[] => {
  const { t, i18n } = useTranslation("translation");
  const countFormat = new Intl.NumberFormat(i18n.language);
  // The currency is set here for the whole table and isn't taken from the row.
  const formatMoney = useFormatMoney("EUR");
  const now = useNow();
  const nothing = t("common:table.cell.notSpecified");
  // An open start or end shows the text for unspecified values instead of an empty cell.
  const day = (date: Date | null) => (
    <span className="whitespace-nowrap">{date ? formatDate(date, "L") : nothing}</span>
  );
  return [
    {
      id: "name",
      header: t("SubventionsList.table.headers.name"),
      sortable: true,
      width: 200,
      maxWidth: 280,
      cell: (subvention) => (
        <>
          <Text as="span" bold className="block wrap-anywhere">
            {subvention.name}
          </Text>
          <Text type="caption" as="span" className="block text-neutral-dark">
            {kindOf(t, subvention)}
          </Text>
        </>
      ),
    },
    {
      id: "startsAt",
      header: t("SubventionsList.table.headers.startsAt"),
      sortable: true,
      cell: ({ startsAt }) => day(startsAt),
    },
    {
      id: "endsAt",
      header: t("SubventionsList.table.headers.endsAt"),
      sortable: true,
      cell: ({ endsAt }) => day(endsAt),
    },
    {
      id: "grantees",
      header: t("SubventionsList.table.headers.grantees"),
      // The lock appears once the freezing date has passed. A date still ahead, or none, shows the
      // users icon, since the group may yet change.
      cell: ({ granteesFrozenAt, granteesCount }) => (
        <span className="flex items-center gap-2">
          <KitIcon
            name={granteesFrozenAt && granteesFrozenAt < now ? "LockOutline" : "UsersOutline"}
            className="shrink-0"
          />
          <Strong>{countFormat.format(countGrantees(granteesCount))}</Strong>
        </span>
      ),
    },
    {
      id: "amount",
      header: t("SubventionsList.table.headers.amount"),
      // The check is for undefined, which unitAmount also gives for an amount of 0, so a row never
      // shows a zero price per grantee.
      cell: (subvention) => {
        const amount = unitAmount(subvention);
        return amount === undefined ? nothing : <Strong>{formatMoney(amount)}</Strong>;
      },
    },
    {
      id: "consumption",
      header: t("SubventionsList.table.headers.consumption"),
      // Without a total there is nothing to measure against, so the whole cell reads as
      // unspecified. With a total, missing consumption counts as 0. The two figures are separate
      // elements, so a narrow cell breaks between them and not within one.
      cell: ({ budgetTotalBigInt: total, budgetConsumedBigInt: consumed }) =>
        total ? (
          <>
            <Strong>{`${formatMoney(consumed ?? 0)} /`}</Strong>{" "}
            <Strong>{formatMoney(total)}</Strong>
          </>
        ) : (
          nothing
        ),
    },
    {
      id: "state",
      header: t("SubventionsList.table.headers.status"),
      sortable: true,
      cell: ({ state }) => <SubventionsListStateCell value={state} />,
    },
    {
      id: "actions",
      header: <span className="sr-only">{t("SubventionsList.table.headers.actions")}</span>,
      align: "end",
      isActions: "menu",
      // The callbacks are the same for all rows; only the allowance differs.
      cell: (subvention) => <SubventionActions subvention={subvention} {...actions} />,
    },
  ];
};
