/*
 * Stacks the name, the logos of the linked HR providers and the mail address in one cell. A
 * pending beneficiary colours the cell as a warning. The tooltip is there for blocked rows alone,
 * since the others react to a click.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { MailAddress } from "../../../ui/text/MailAddress";
import { integrationProviderLogos } from "../../company/integrations-screen/integrationProviderLogos";
import { UsersTableCell } from "./UsersTableCell";
import type { UsersTableRow } from "./usersTableRow";

interface UserNameCellProps {
  row: UsersTableRow;
  /** The row opens nothing, and says why. */
  blocked: boolean;
}

/** Who it is, how they sign in and which HR software knows them. */
export const UserNameCell = ({ row, blocked }: UserNameCellProps) => {
  const { t } = useTranslation();
  // Trimming covers a missing half: "Ada" and "" give "Ada". If both are empty the result is "",
  // and the cell shows the "not specified" text instead.
  const name = `${row.firstName} ${row.lastName}`.trim();
  return (
    <Tooltip label={t("users.usersManagement.tooltip")} placement="top" disabled={!blocked}>
      <span className={cn("block", row.pendingBeneficiaries && "text-warning")}>
        <span className="flex items-center gap-1.5 font-semibold">
          {name || <UsersTableCell value={name} />}
          {row.userIntegrationProfiles.map(({ id, providerName }) => {
            // A provider without a known logo is skipped, and the name stands without an image for
            // it.
            const provider = integrationProviderLogos(providerName);
            return (
              provider && (
                <img key={id} src={provider.logo} alt={provider.displayName} className="size-4" />
              )
            );
          })}
        </span>
        <span className="block text-caption text-neutral-medium @xl:whitespace-nowrap">
          <MailAddress>{row.email}</MailAddress>
        </span>
      </span>
    </Tooltip>
  );
};
