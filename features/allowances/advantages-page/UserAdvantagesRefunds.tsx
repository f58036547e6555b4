import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { Divider } from "../../../ui/controls/Divider";
import { QueryError } from "../../../ui/feedback/QueryError";
import { BelowFold } from "../../../ui/lists/BelowFold";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { ReimbursementLink } from "../allowance-detail/ReimbursementLink";
import { ReimbursementListItem } from "../allowance-detail/ReimbursementListItem";
import { RequestReimbursementLink } from "../reimbursements-page/RequestReimbursementLink";
import { useUserAdvantagesRefundsQuery } from "./AdvantagesPage.generated";
import { UserAdvantagesNoReimbursement } from "./UserAdvantagesNoReimbursement";

const shownRequests = 2;

interface UserAdvantagesRefundsProps {
  className?: string;
  /** Stands between a phone's request button and the requests. */
  children: ReactNode;
  loading: boolean;
  /** Keeps room for them while they load: who has no allowance has rarely sent one. */
  expectsRequests: boolean;
}

/** The latest requests of the employee, and the way to a new one. */
export const UserAdvantagesRefunds = ({
  className,
  children,
  loading: isPageLoading,
  expectsRequests,
}: UserAdvantagesRefundsProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "UserAdvantagesRefunds" });
  const { data, loading, error, refetch } = useUserAdvantagesRefundsQuery({
    variables: {
      filter: { status: { isNot: "CANCELLED" } },
      take: shownRequests,
      sorter: { createdAt: "DESC" },
    },
  });
  // Known requests wait for what stands above them, which would push them away.
  const isLoading = isPageLoading || (!data && loading);
  const requests = data?.subventionReimbursementRequestPagination.nodes.slice(0, shownRequests);
  const canRequest = Boolean(data?.viewer?.subventionPagination.totalCount);

  const button = (look?: string) => (
    <RequestReimbursementLink
      to="/advantages"
      disabled={!canRequest}
      // A question without an answer is no reason.
      explanation={data && !canRequest ? t("ctaTooltip") : undefined}
      {...(look && { className: look })}
    />
  );

  const section = () => {
    if (isLoading)
      return (
        expectsRequests && (
          <div key={String(isPageLoading)}>
            <Divider top={0} bottom={0} />
            {[0, 1].map((row) => (
              <div key={row} className="flex items-center gap-3 py-4">
                <Skeleton className="size-9" />
                <Skeleton className="h-10 flex-1" />
              </div>
            ))}
          </div>
        )
      );
    if (!requests) return error && <QueryError size="small" onRetry={() => refetch()} />;
    if (!requests.length)
      return canRequest && <UserAdvantagesNoReimbursement refundButton={button("max-md:hidden")} />;
    return (
      <section>
        <div className="flex flex-wrap items-center justify-between gap-3 pb-3">
          <Text type="heading-2" as="h2" className="max-xl:hidden">
            {t("reimbursements")}
          </Text>
          <Text type="heading-3" as="h2" className="xl:hidden">
            {t("myRefunds")}
          </Text>
          <div className="flex items-center gap-2">
            <ButtonLink
              to="/advantages/reimbursements"
              variant="ghost"
              iconRight="ChevronRightOutline"
              className="max-xl:hidden"
            >
              {t("ctaSeeAll")}
            </ButtonLink>
            <ButtonLink
              to="/advantages/reimbursements"
              variant="ghost"
              size="small"
              className="max-md:-mr-3 xl:hidden"
            >
              {t("seeAllText")}
            </ButtonLink>
            {button("max-md:hidden")}
          </div>
        </div>
        <ul className="rounded-xl border border-neutral-lighter px-4 md:px-6">
          {requests.map((reimbursement) => (
            <li key={reimbursement.id} className="border-b border-neutral-lighter last:border-0">
              <ReimbursementLink to="/advantages" reimbursementId={reimbursement.id}>
                <ReimbursementListItem reimbursement={reimbursement} />
              </ReimbursementLink>
            </li>
          ))}
        </ul>
      </section>
    );
  };

  return (
    <div className={cn("flex min-w-0 flex-col gap-6 md:gap-8", className)}>
      {isLoading ? (
        <Skeleton className="h-11 w-full rounded-full md:hidden" />
      ) : (
        button("md:hidden")
      )}
      {children}
      <BelowFold>{section()}</BelowFold>
    </div>
  );
};
