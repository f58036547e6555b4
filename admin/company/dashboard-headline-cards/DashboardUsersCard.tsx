import { useTranslation } from "react-i18next";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { Text } from "../../../ui/text/Text";
import { HeadlineCard } from "./HeadlineCard";
import { InfoTip } from "./InfoTip";

interface DashboardUsersCardProps {
  invitedCount: number;
  registeredCount: number;
  totalUsersCount: number;
}

/** How many of the company's people use the application. */
export const DashboardUsersCard = ({
  invitedCount,
  registeredCount,
  totalUsersCount,
}: DashboardUsersCardProps) => {
  const { t } = useTranslation("adminDashboard", { keyPrefix: "components.DashboardUsersCard" });
  const percent = totalUsersCount ? Math.trunc((registeredCount * 100) / totalUsersCount) : 0;
  return (
    <HeadlineCard>
      <div>
        <div className="flex items-center justify-between gap-2">
          <Text as="h3" className="text-neutral-dark">
            {t("title")}
          </Text>
          <InfoTip title={t("title")} text={t("tooltip")} id="dashboard-users" />
        </div>
        <div className="mt-1 flex items-center justify-between gap-3">
          <Text type="heading-2" as="p" className="tabular-nums">
            {t("percent", { percent })}
          </Text>
          <div className="text-right text-caption tabular-nums">
            <p>
              <strong>{registeredCount}</strong> {t("registered", { count: registeredCount })}
            </p>
            <p className="text-neutral-medium">
              <strong>{invitedCount}</strong> {t("invited", { count: invitedCount })}
            </p>
          </div>
        </div>
      </div>
      <ButtonLink to="/admin/users" fluid variant="stroke" color="neutral">
        {t("button")}
      </ButtonLink>
    </HeadlineCard>
  );
};
