/*
 * Turns three head counts into a donut, a large percentage and a legend. The donut and the
 * percentage use whole-number shares of the total, while the legend gets the raw counts, so
 * rounding never touches the figures written there.
 */
import { useTranslation } from "react-i18next";
import { useFormatPercent } from "../../../core/money/useFormatPercent";
import { DonutChart } from "../../../ui/charts/DonutChart";
import { Text } from "../../../ui/text/Text";
import { UsersStatsLegend } from "./UsersStatsLegend";

interface RegisteredUsersStatsProps {
  activatedUsers: number;
  invitedUsers: number;
  totalUsers: number;
}

/**
 * Shared by chart and legend, so that a colour means the same in both.
 */
const colors = { imported: "#CCCFE1", invited: "#8F99B7", registered: "#7B61FF" };

/** How much of the company has come in. */
export const RegisteredUsersStats = ({
  activatedUsers,
  invitedUsers,
  totalUsers,
}: RegisteredUsersStatsProps) => {
  const formatPercent = useFormatPercent();
  const { t } = useTranslation(undefined, { keyPrefix: "users.usersManagement" });
  // Cuts the decimals off instead of rounding: 199 of 200 gives 99.5 and shows as 99, so 100
  // appears only once the count reaches the total. A total of 0 gives 0, where the division would
  // give NaN.
  const share = (count: number) => (totalUsers ? Math.trunc((count * 100) / totalUsers) : 0);
  // Computed once, for both the ring and the large figure. The imported ring is a constant 100, as
  // it stands for the total itself.
  const registered = share(activatedUsers);
  return (
    <div className="flex flex-wrap items-center gap-x-8 gap-y-4">
      <div className="flex items-center gap-4">
        <DonutChart
          size={60}
          values={[
            { percent: 100, color: colors.imported },
            { percent: share(invitedUsers), color: colors.invited },
            { percent: registered, color: colors.registered },
          ]}
        />
        <div>
          <Text type="caption" className="text-neutral-medium">
            {t("registeredUsersTitle")}
          </Text>
          <Text type="heading-2" as="p" className="tabular-nums">
            {formatPercent(registered)}
          </Text>
        </div>
      </div>
      <dl className="flex flex-wrap gap-x-6 gap-y-3">
        <UsersStatsLegend
          label={t("stats.importedLegend")}
          color={colors.imported}
          value={totalUsers}
        />
        <UsersStatsLegend
          label={t("stats.invitedLegend")}
          color={colors.invited}
          value={invitedUsers}
          totalValue={totalUsers}
        />
        <UsersStatsLegend
          label={t("stats.registeredLegend")}
          color={colors.registered}
          value={activatedUsers}
          totalValue={totalUsers}
        />
      </dl>
    </div>
  );
};
