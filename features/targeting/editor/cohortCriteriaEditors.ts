/*
 * Ties each criterion name to the component that edits it, so that CohortCriteriaGrid can render
 * any criterion by looking up its name. The types keep name, value and options of one criterion
 * together. The grid imports this map and CohortUser loads the grid lazily, so these editors come
 * along with that load.
 */
import type { ComponentType } from "react";
import { CohortCriteriaCustomFields } from "../company-criteria/CohortCriteriaCustomFields";
import { CohortCriteriaProofFiles } from "../company-criteria/CohortCriteriaProofFiles";
import type { CohortUserFilters } from "../audience/cohortUserValue";
import { CohortCriteriaChildren } from "../membership-criteria/CohortCriteriaChildren";
import { CohortCriteriaContract } from "../membership-criteria/CohortCriteriaContract";
import { CohortCriteriaJobTitle } from "../membership-criteria/CohortCriteriaJobTitle";
import { CohortCriteriaRole } from "../membership-criteria/CohortCriteriaRole";
import { CohortCriteriaSeniority } from "../membership-criteria/CohortCriteriaSeniority";
import { CohortCriteriaStatus } from "../membership-criteria/CohortCriteriaStatus";
import { CohortCriteriaSubsidiary } from "../membership-criteria/CohortCriteriaSubsidiary";
import { CohortCriteriaWorksite } from "../membership-criteria/CohortCriteriaWorksite";
import type { AllCriteriaOptions, CohortCriteria } from "./cohortCriteria";

export interface CriterionEditorProps<Name extends CohortCriteria> {
  /**
   * Undefined while the audience has no filter of this name.
   */
  value: CohortUserFilters[Name];
  onChange: (value: CohortUserFilters[Name]) => void;
  /**
   * Only contract and seniority can have options; for the other names this type comes down to
   * undefined.
   */
  options?: AllCriteriaOptions[Name];
  /**
   * The grid hands this to every editor, whichever criterion it edits.
   */
  hiddenProofFileTypes?: readonly string[] | undefined;
}

/**
 * Every name is required, so a member added to CohortUserFilters does not compile until it has an
 * editor here.
 */
type CriterionEditors = {
  [Name in CohortCriteria]: ComponentType<CriterionEditorProps<Name>>;
};

/** What each criterion is chosen with. */
export const cohortCriteriaEditors: CriterionEditors = {
  contract: CohortCriteriaContract,
  worksite: CohortCriteriaWorksite,
  jobTitle: CohortCriteriaJobTitle,
  role: CohortCriteriaRole,
  status: CohortCriteriaStatus,
  children: CohortCriteriaChildren,
  seniority: CohortCriteriaSeniority,
  subsidiary: CohortCriteriaSubsidiary,
  customFields: CohortCriteriaCustomFields,
  proofFiles: CohortCriteriaProofFiles,
};
