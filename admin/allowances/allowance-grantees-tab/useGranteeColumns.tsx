import { useTranslation } from "react-i18next";
import type { SubventionUserArgsSorter } from "../../../core/graphql/types.generated";
import type { DataColumn } from "../../../ui/tables/columns";
import { MailAddress } from "../../../ui/text/MailAddress";
import type { SubventionDetailSubventionFragment } from "../allowance-detail-frame/AllowanceDetailFrame.generated";
import type { SubventionDetailGranteeFragment } from "./AllowanceGranteesTab.generated";
import { GranteeConsumption } from "./GranteeConsumption";
import { GranteeNames } from "./GranteeNames";
import { articlesLeft } from "./granteeShare";

export type GranteeSort = keyof SubventionUserArgsSorter;

interface GranteeColumns {
  subvention: SubventionDetailSubventionFragment | null;
  /** Nobody's family counts. */
  isUsersOnly: boolean;
  /** Gets the button that unfolds a person's family. */
  onTitle: (userId: string, title: HTMLButtonElement | null) => void;
}

export const useGranteeColumns = ({
  subvention,
  isUsersOnly,
  onTitle,
}: GranteeColumns): DataColumn<SubventionDetailGranteeFragment, GranteeSort>[] => {
  const { t } = useTranslation("translation");
  if (!subvention) return [];
  const countsArticles =
    subvention.__typename === "SubventionDiscountAmount" ||
    subvention.__typename === "SubventionDiscountPercentage";
  const texts = "SubventionDetailBeneficiaries";

  return [
    {
      id: "firstName",
      header: t(`${texts}.table.headers.user`),
      sortable: true,
      width: 220,
      hasOpener: true,
      cell: (row) =>
        isUsersOnly ? (
          <strong>
            {row.node.firstName} {row.node.lastName}
          </strong>
        ) : (
          <GranteeNames row={row} ref={(title) => onTitle(row.node.id, title)} />
        ),
    },
    {
      id: "email",
      header: t(`${texts}.headers.email`),
      sortable: true,
      width: 150,
      maxWidth: 420,
      isCut: true,
      cell: ({ node }) => (
        <span>
          <MailAddress>{node.email}</MailAddress>
        </span>
      ),
    },
    {
      id: "articles",
      header: t(`${texts}.headers.articles`),
      hidden: !countsArticles,
      cell: ({ grantees, quantityConsumed }) => {
        const articles = articlesLeft(subvention, grantees.length, quantityConsumed);
        if (!articles) return t("common:table.cell.notSpecified");
        return (
          <>
            <strong>{articles.current}</strong> / {articles.max}
          </>
        );
      },
    },
    {
      id: "amountConsumed",
      header: t(`${texts}.headers.consumption`),
      sortable: true,
      cell: (row) => <GranteeConsumption subvention={subvention} row={row} />,
    },
  ];
};
