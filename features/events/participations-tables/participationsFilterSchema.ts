/*
 * Turns the values of the filter form into the registration filter of a request. The schema strips
 * the sessions from a status that can't have any, and toRegistrationFilter relies on that, as it
 * doesn't look for INVITED itself.
 */
import * as z from "zod/mini";
import type {
  GatheringInvitedUserPaginationFilter,
  GatheringInvitedUserStatus,
} from "../../../core/graphql/types.generated";

export type RegistrationFilter = NonNullable<GatheringInvitedUserPaginationFilter["registration"]>;

export interface ParticipationsFilterValues {
  registration?: GatheringInvitedUserStatus | null | undefined;
  sessions?: string[] | undefined;
}

/** Only somebody who has answered can take part in a session. */
export const canFilterSessions = ({ registration }: ParticipationsFilterValues): boolean =>
  Boolean(registration) && registration !== "INVITED";

/**
 * Sessions that don't fit the status are no error, they are dropped: INVITED with ["a"] comes out
 * as INVITED alone. A null or missing status is valid too and loses its sessions in the same way.
 */
export const participationsFilterSchema: z.ZodMiniType<
  ParticipationsFilterValues,
  ParticipationsFilterValues
> = z.pipe(
  z.object({
    registration: z.optional(
      z.nullable(z.enum(["INVITED", "REGISTERED", "REGISTERED_NOT_TARGETED"])),
    ),
    sessions: z.optional(z.array(z.string())),
  }),
  z.transform((values: ParticipationsFilterValues) =>
    canFilterSessions(values) ? values : { registration: values.registration },
  ),
);

/** What the server is asked for; nothing without an answer to look for. */
export const toRegistrationFilter = ({
  registration,
  sessions,
}: ParticipationsFilterValues): RegistrationFilter | undefined =>
  registration
    ? {
        registrationStatus: registration,
        ...(sessions?.length && { registeredSessionIds: sessions }),
      }
    : undefined;
