import type { CohortMode, CohortUserValue } from "../../targeting/audience/cohortUserValue";

type Maybe<Value> = Value | null;

/** Who may use a ticket: a present member names somebody who may. */
export interface GatheringSessionPriceTargets {
  USER?: {
    /** Everyone when absent. */
    selection?: CohortUserValue;
    userMaxTicketCount?: Maybe<number>;
  };
  PARTNER?: boolean;
  CHILDREN?: {
    mode: CohortMode;
    filters?: Maybe<{ age?: Maybe<{ gte?: Maybe<number>; lte?: Maybe<number> }> }>;
  };
}

export interface GatheringSessionPriceValue {
  /** Absent until the ticket is stored. */
  id?: string;
  name: string;
  /** In cents; none for a free ticket. */
  price?: Maybe<number>;
  maxTicketCount?: Maybe<number>;
  /** Those already taken: read only. */
  ticketsCount?: number;
  targets: GatheringSessionPriceTargets;
}

/** A session while an administrator writes it. */
export interface GatheringSessionFormValues {
  /** The stored session's or, until then, one that only tells sessions apart. */
  id?: string;
  name?: string;
  address: string;
  sessionStart: Date;
  sessionEnd: Date;
  registrationStart: Date;
  registrationEnd: Date;
  maxTicketCount?: Maybe<number>;
  prices: GatheringSessionPriceValue[];
}
