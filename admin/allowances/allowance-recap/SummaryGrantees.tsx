/*
 * Shows who receives an allowance: the kinds of grantees, their total with the account states
 * reached, and how they were selected. The data comes from the allowance and the query stored with
 * its cohort. That query feeds the account states and the test for whether there are criteria to
 * unfold, and is then passed on to the criteria list. The list is offered only when the people
 * were chosen by filter.
 */
import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import type { UsersArgsFilter } from "../../../core/graphql/types.generated";
import { Text } from "../../../ui/text/Text";
import { countGrantees } from "../allowances-list/countGrantees";
import { SubventionFunnelStep } from "../funnel-state/subventionFunnel";
import { granteeTypeTexts } from "../grantees-step/granteeTypeTexts";
import { accountStatesOf } from "./accountStatesOf";
import { SummaryCriteriaToggle } from "./SummaryCriteriaToggle";
import { SummaryGranteesCriteria } from "./SummaryGranteesCriteria";
import { SummaryListItem } from "./SummaryListItem";
import { SummarySection, type SummaryPartProps } from "./SummarySection";
import { unknownCriteria } from "./unknownCriteria";
import { useSummaryCohortCriteria } from "./useSummaryCohortCriteria";

/**
 * These maps turn API values into the last part of a translation key, so a new value needs both an
 * entry here and a text.
 */
const modeTexts = { ALL: "all", FILTER: "criteria", MANUAL: "manual" } as const;
const stateTexts = { USER: "user", CREATED: "created", INVITED: "invited" } as const;
const kinds = ["users", "partners", "children"] as const;

/** Who is given an allowance, and by what they were chosen. */
export const SummaryGrantees = ({ subvention, onClose }: SummaryPartProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionSummary.grantees" });
  const { t: names } = useTranslation("translation");
  const { cohort, granteesTypes, granteesCount, granteesFrozenAt } = subvention;
  // Without a cohort or a query, an empty object stands in, so the reads below find no criteria
  // and no account states instead of failing.
  const query = (cohort?.query ?? {}) as UsersArgsFilter;
  // A cohort that doesn't say how it was selected is described as "all".
  const mode = cohort?.metadata?.selectionMode ?? "ALL";
  const criteria = useSummaryCohortCriteria(query);
  const states = accountStatesOf(query).map((state) => t(`granteesState.${stateTexts[state]}`));
  // A count that is missing or 0 gives an empty array, which `flatMap` removes. With 12 users, 0
  // partners and 3 children, two texts remain; with none left, the whole caption is omitted.
  const counts = kinds.flatMap((kind) => {
    const count = granteesCount?.[kind];
    return count ? [t(`detailedCount.${kind}`, { count })] : [];
  });
  const { customFields, proofFiles } = query.companyMembership ?? {};
  // Custom fields, proof files and the result of `unknownCriteria` are tested besides the named
  // criteria, since an audience may be chosen by those alone and would otherwise get no button.
  const hasCriteria =
    Object.values(criteria).some(Boolean) ||
    Boolean(customFields?.length || proofFiles?.length || unknownCriteria(query).length);
  return (
    <SummarySection
      title={t("title")}
      subvention={subvention}
      step={SubventionFunnelStep.GRANTEES}
      onClose={onClose}
    >
      {granteesTypes && (
        <SummaryListItem
          expandable={false}
          text={t("effectiveGrantees", {
            values: granteesTypes.map((type) => names(granteeTypeTexts[type])).join(", "),
          })}
        />
      )}
      <SummaryListItem>
        {t("granteesCount", { count: countGrantees(granteesCount) })}{" "}
        {states.length > 0 && (
          <span className="text-caption text-neutral-medium">({states.join(", ")})</span>
        )}
      </SummaryListItem>
      <SummaryListItem>
        {t("filter")} {t(`selectionMode.${modeTexts[mode]}`)}{" "}
        {granteesFrozenAt
          ? t("granteesFrozenAt", { date: formatDate(granteesFrozenAt, "L") })
          : t("granteesNotFrozen")}
        {mode === "FILTER" && (
          <SummaryCriteriaToggle hasCriteria={hasCriteria}>
            <SummaryGranteesCriteria query={query} />
          </SummaryCriteriaToggle>
        )}
        {counts.length > 0 && (
          <Text type="caption" as="span" className="block text-neutral-medium">
            {t("detailedCount.start")} {counts.join(", ")}
          </Text>
        )}
      </SummaryListItem>
    </SummarySection>
  );
};
