import type {
  CompanyMembershipRole,
  ProofFileFieldType,
  UsersArgsFilter,
  UserStatus,
} from "../../../core/graphql/types.generated";
import type { UnknownCondition } from "./unknownConditions";

/** How an audience is chosen in the editor; the API's own names are those of `CohortSelectionMode`. */
export const CohortMode = { ALL: "ALL", FILTER: "FILTER", SELECT: "SELECT" } as const;
export type CohortMode = (typeof CohortMode)[keyof typeof CohortMode];

type Maybe<Value> = Value | null;

export interface NumberRange {
  gte?: Maybe<number>;
  lte?: Maybe<number>;
}

export type CustomFieldCriterion = { key: string; label?: string } & (
  | { type: "INTEGER"; value?: Maybe<NumberRange> }
  | { type: "STRING"; value?: Maybe<string[]> }
);

/** The members that count depend on the field's type. */
export interface ProofFileValue extends NumberRange {
  in?: Maybe<string[]>;
  /** People who have not given it. */
  isNull?: Maybe<boolean>;
  startsAt?: Maybe<string>;
  endsAt?: Maybe<string>;
}

export interface ProofFileCriterion {
  /** The name of the kind of paper, an underscore and the field's name. */
  key: string;
  name?: string;
  type: ProofFileFieldType;
  value?: Maybe<ProofFileValue | string>;
}

export interface CohortUserFilters {
  contract?: Maybe<string[]>;
  worksite?: Maybe<string[]>;
  jobTitle?: Maybe<string[]>;
  role?: Maybe<CompanyMembershipRole[]>;
  status?: Maybe<UserStatus[]>;
  /** Ages in years. */
  children?: Maybe<{ has?: Maybe<boolean>; age?: Maybe<NumberRange> }>;
  /** In months. */
  seniority?: Maybe<NumberRange>;
  /** Ids of companies. */
  subsidiary?: Maybe<string[]>;
  customFields?: Maybe<CustomFieldCriterion[]>;
  proofFiles?: Maybe<ProofFileCriterion[]>;
}

/** An audience while an administrator chooses it. */
export interface CohortUserValue {
  mode: CohortMode;
  filters?: Maybe<CohortUserFilters>;
  /** Beside the criteria: what the stored audience was chosen by and no criterion stands for. */
  unknown?: Maybe<UnknownCondition[]>;
  /** The people chosen by hand or, in exclusion mode, those left out. */
  userIds?: Maybe<string[]>;
  isExclusionMode?: Maybe<boolean>;
  /** Holds the audience to one company. */
  companyId?: Maybe<string>;
  /** What the screen itself asks for beneath every choice. */
  additionalFilters?: Maybe<UsersArgsFilter>;
}
