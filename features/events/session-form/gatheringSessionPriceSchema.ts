/*
 * Builds the zod schema of one ticket, looser for a new one and stricter for one that people have
 * taken. Given sold, it passes the locks from priceTargetOptions to the user and children schemas,
 * keeps caps from falling below their old values and refuses bounds that would narrow the
 * audience. The schema closes over sold, so it has to be built again when that ticket changes.
 */
import * as z from "zod/mini";
import type { NumberRange } from "../../targeting/audience/cohortUserValue";
import { cohortUserSchema } from "../../targeting/editor/cohortUserSchema";
import { childrenCohortSchema } from "../ticket-targets/childrenCohortSchema";
import type {
  GatheringSessionPriceTargets,
  GatheringSessionPriceValue,
} from "./gatheringSessionFormValues";
import { priceTargetOptions } from "./priceTargetOptions";
import { sessionText } from "./sessionText";

const priceNameLimit = 50;

const targetError = (name: string) => sessionText(`fields.targets.errors.${name}`);

/** A bound on a side that was open would leave people out, when only the other side was bounded. */
const addsBound = (
  side: keyof NumberRange,
  before: NumberRange | null | undefined,
  now: NumberRange | null | undefined,
): boolean => {
  // Say the sold ticket had lte 24 and no gte: setting gte to 6 now returns true, and so is
  // refused. A gte of 0 counts as open.
  const other = side === "gte" ? "lte" : "gte";
  return Boolean(now?.[side] && before?.[other] && !before[side]);
};

type Targets = GatheringSessionPriceTargets;
/**
 * Gives undefined when the target or its filters are absent, which addsBound reads as no bound.
 */
const seniorityOf = ({ USER: user }: Targets) => user?.selection?.filters?.seniority;
const ageOf = ({ CHILDREN: children }: Targets) => children?.filters?.age;

/**
 * Makes one refinement per row, so that a new bound is reported with the message for its own side
 * and criterion.
 */
const widensOnly = (sold: Targets) =>
  (
    [
      ["minimumSeniority", "gte", seniorityOf],
      ["maximumSeniority", "lte", seniorityOf],
      ["minimumChildrenAge", "gte", ageOf],
      ["maximumChildrenAge", "lte", ageOf],
    ] as const
  ).map(([name, side, read]) =>
    z.refine<Targets>((targets) => !addsBound(side, read(sold), read(targets)), {
      error: targetError(name),
    }),
  );

/** A cap, or the places of one person, that people count on. */
const atLeast = (current: number) => {
  // The same message serves a cleared and a lowered value: with 20 sold as the cap, 20 and 25
  // pass, while 19 and null fail.
  const error = sessionText("fields.price.fields.maxTicketCount.errors.minValue", { current });
  return z.number({ error }).check(z.gte(current, { error }));
};

/** One ticket. `sold` is what it was when people took it: from then on it may only widen. */
export const gatheringSessionPriceSchema = (
  sold?: GatheringSessionPriceValue,
): z.ZodMiniType<GatheringSessionPriceValue, GatheringSessionPriceValue> => {
  // Undefined for a new ticket, which leaves the user and children schemas without locks.
  const locks = sold && priceTargetOptions(sold);
  // None or 0 here means there is no floor to keep, and the field falls back to a default of 1
  // when absent; null stays null.
  const placesPerUser = locks?.user?.userMaxTicketCount;
  // The name is trimmed before it is measured, so spaces alone fail as empty. A sold ticket that
  // had no cap may still be given one. Among the targets, a member that is false counts as absent:
  // PARTNER set to false, with nothing else, fails.
  return z.object({
    id: z.optional(z.string()),
    name: z.string().check(
      z.trim(),
      z.minLength(1, { error: sessionText("fields.price.fields.name.errors.required") }),
      z.maxLength(priceNameLimit, {
        error: sessionText("fields.price.fields.name.errors.maxLength"),
      }),
    ),
    ticketsCount: z.optional(z.number().check(z.positive())),
    price: z.optional(
      z.nullable(
        z.number().check(z.positive({ error: sessionText("fields.price.errors.positive") })),
      ),
    ),
    maxTicketCount: sold?.maxTicketCount
      ? atLeast(sold.maxTicketCount)
      : z.optional(
          z.nullable(
            z
              .number()
              .check(z.positive({ error: sessionText("fields.maxTicketCount.errors.positive") })),
          ),
        ),
    targets: z
      .object({
        USER: z.optional(
          z.object({
            selection: z.optional(cohortUserSchema(locks?.user)),
            userMaxTicketCount: placesPerUser
              ? atLeast(placesPerUser)
              : z._default(z.nullable(z.number()), 1),
          }),
        ),
        PARTNER: z.optional(z.boolean()),
        CHILDREN: z.optional(childrenCohortSchema(locks?.children)),
      })
      .check(
        z.refine<Targets>((targets) => Object.values(targets).some(Boolean), {
          error: targetError("required"),
        }),
        z.refine<Targets>(({ USER: user }) => user?.userMaxTicketCount !== 0, {
          error: targetError("minimumValue"),
        }),
        ...(sold ? widensOnly(sold.targets) : []),
      ),
  });
};
