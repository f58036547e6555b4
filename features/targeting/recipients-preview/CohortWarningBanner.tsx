import { Alert } from "../../../ui/feedback/Alert";
import { Translation } from "../../../ui/text/Translation";
import { cohortToUsersFilter } from "../audience/cohortToUsersFilter";
import type { CohortUserValue } from "../audience/cohortUserValue";
import { useCohortWarningBannerQuery } from "./RecipientsPreview.generated";

interface CohortWarningBannerProps {
  value: CohortUserValue | null | undefined;
  /** The list stays as it is now: nobody can come to match later. */
  frozen?: boolean;
  className?: string;
}

const texts = { ALL: undefined, FILTER: "filter", SELECT: "manual" } as const;

/** Says that an audience reaches nobody. */
export const CohortWarningBanner = ({
  value,
  frozen = false,
  className,
}: CohortWarningBannerProps) => {
  const { data } = useCohortWarningBannerQuery({
    skip: !value,
    fetchPolicy: "network-only",
    variables: { filter: cohortToUsersFilter(value) },
  });
  const text = value && (value.mode !== "FILTER" || frozen) && texts[value.mode];
  if (!text || data?.cohortWarningBannerCount.totalCount !== 0) return null;
  return (
    <Alert color="danger" role="status" className={className}>
      <Translation
        i18nKey={`cohort:components.cohortWarningBanner.${text}`}
        components={{ 1: <strong /> }}
      />
    </Alert>
  );
};
