import { useTranslation } from "react-i18next";
import type { UsersArgsFilter } from "../../../core/graphql/types.generated";
import {
  audienceCriteria,
  criterionNames,
} from "../../../features/targeting/audience/audienceCriteria";
import type { CriteriaWords } from "../../../features/targeting/audience/recap";
import { isNode } from "../../../features/targeting/membership-criteria/companyTree";
import { subsidiaryNames } from "./subsidiaryNames";
import { useSubventionFunnelSubsidiaryTreeQuery } from "./useSummaryCohortCriteria.generated";

export type SummaryCohortCriteria = CriteriaWords;

export const useSummaryCohortCriteria = (
  query: UsersArgsFilter | null | undefined,
): SummaryCohortCriteria => {
  const { t } = useTranslation("cohort", { keyPrefix: "criterias" });
  const { data } = useSubventionFunnelSubsidiaryTreeQuery();
  const tree = data?.viewer?.company?.subsidiaryTree;
  const companies = (ids: readonly string[] | null | undefined) =>
    subsidiaryNames(ids, isNode(tree) ? tree : undefined);
  return Object.assign(
    {},
    ...criterionNames.map((name) =>
      audienceCriteria[name].recap.words(query ?? {}, { t, companies }),
    ),
  );
};
