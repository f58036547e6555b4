import type { TFunction } from "i18next";
import type { ZodMiniType } from "zod/mini";
import type {
  GatheringSessionPriceUserPropertiesInput,
  UsersArgsFilter,
} from "../../../core/graphql/types.generated";
import type eventTexts from "../../../public/locales/en/gathering.json";
import type { AllCriteriaOptions, CohortCriteria } from "../editor/cohortCriteria";
import type { CohortUserFilters } from "./cohortUserValue";
import type { CriteriaWords, RecapContent, RecapNames } from "./recap";
import type { ProofFileKind } from "./proofFileKind";
import type { UserQueryFilter } from "./userQueryFilterSchema";

type Value<Name extends CohortCriteria> = CohortUserFilters[Name];
type EventText = keyof typeof eventTexts.utils.formatGatheringAccess.access.criterias;

/** A stored filter, of which nothing is certain. */
export type StoredNode = Record<string, unknown>;

/** In the filter of people, with which most things are stored and everything is counted. */
interface PeopleCodec<Name extends CohortCriteria> {
  write: (value: Value<Name>) => UsersArgsFilter;
  read: (
    filter: UsersArgsFilter,
    proofFileKinds: readonly ProofFileKind[] | null | undefined,
  ) => Value<Name>;
}

/** In the tree of conditions of an event's access. */
interface EventCodec<Name extends CohortCriteria> {
  /** Names it in the summary of the access; none where each of its fields has a name. */
  text: EventText | null;
  write: (value: Value<Name>) => UserQueryFilter[];
  /** What is known with one more condition; nothing when that is about something else. */
  read: (node: StoredNode, known: Value<Name>) => Value<Name>;
}

/** In what an event's ticket asks of an employee. */
interface TicketCodec<Name extends CohortCriteria> {
  write: (value: Value<Name>) => GatheringSessionPriceUserPropertiesInput;
  read: (properties: GatheringSessionPriceUserPropertiesInput) => Value<Name>;
  /** What a ticket that has been sold holds it to: it may only widen. */
  lock: (value: Value<Name>) => AllCriteriaOptions[Name];
}

/** All that is known of a criterion but its editor, which loads when it is shown. */
export interface Criterion<Name extends CohortCriteria> {
  schema: (options?: AllCriteriaOptions[Name]) => ZodMiniType<Value<Name>, Value<Name>>;
  people: PeopleCodec<Name>;
  /** Null where the API's filter can't hold it: the form then doesn't offer it. */
  event: EventCodec<Name> | null;
  ticket: TicketCodec<Name> | null;
  /** In the recap of an allowance. */
  recap: {
    words: (query: UsersArgsFilter, names: RecapNames) => CriteriaWords;
    /** A line, or one for each of its fields; an empty one is left out. */
    lines: (t: TFunction, content: RecapContent) => string | string[];
  };
}

/** The filters of the API that an audience can be stored in. */
export type AudienceFilter = "event" | "people" | "ticket";
