import type {
  GatheringAccessType,
  GatheringPriceQuotaType,
  GatheringRegistrationStatus,
  GatheringSessionPriceUserPropertiesInput,
  MandatoryContactInformation,
} from "../../core/graphql/types.generated";
import type { Entity } from "../collection";

export interface GatheringRecord extends Entity {
  __typename: "Gathering";
  /**
   * The company that holds the event. People of the companies below it may be invited too, so the
   * event's own rules decide who sees it.
   */
  hostId: string;
  name: string;
  coverId: string | null;
  descriptionDelta: unknown;
  attachmentIds: string[];
  mandatoriesContactInformations: MandatoryContactInformation;
  maxTicketCount: number | null;
  maxSessionPerUserCount: number | null;
  access: GatheringAccessRecord | null;
  createdAt: string;
  publishedAt: string | null;
  cancelledAt: string | null;
  deletedAt: string | null;
  /** What happens besides when the event is published. */
  onPublish: {
    isHighlighted: boolean;
    registrationStartMail: string | null;
    registrationEndMail: string | null;
  };
}

export interface GatheringAccessRecord extends Entity {
  __typename: "GatheringAccess";
  mode: GatheringAccessType;
  frozen: boolean | null;
  users: string[] | null;
  isExclusionMode: boolean | null;
  allowedUsersQueryFilter: Record<string, unknown> | null;
  /** Who met the criteria when the list was frozen. */
  guestIds: string[] | null;
}

type UserPropertiesInput = GatheringSessionPriceUserPropertiesInput;

/** What an employee must meet to take a price: all that the API takes of it. */
export type UserProperties = {
  [Name in keyof UserPropertiesInput]-?: Exclude<UserPropertiesInput[Name], undefined>;
};

export interface PriceRecord extends Entity {
  __typename: "GatheringSessionPrice";
  name: string;
  price: number;
  maxTicketCount: number | null;
  targets: GatheringPriceQuotaType[];
  userMaxTicketCount: number | null;
  userProperties: UserProperties | null;
  childrenProperties: { minAge: number | null; maxAge: number | null } | null;
}

export interface RegistrationRecord extends Entity {
  __typename: "GatheringSessionRegistration";
  userId: string;
  status: GatheringRegistrationStatus;
  /** Of one that waits for its payment, when the wait began. */
  updatedAt: string;
  tickets: { __typename: "GatheringSessionTicket"; id: string; priceId: string }[];
}

export interface GatheringSessionRecord extends Entity {
  __typename: "GatheringSession";
  gatheringId: string;
  name: string;
  address: null;
  customLocation: string | null;
  sessionStart: string;
  sessionEnd: string;
  registrationStart: string;
  registrationEnd: string;
  maxTicketCount: number | null;
  cancelledAt: string | null;
  deletedAt: string | null;
  prices: PriceRecord[];
  /** All ever made and not given back; `heldRegistrations` tells which still hold their places. */
  registrations: RegistrationRecord[];
}
