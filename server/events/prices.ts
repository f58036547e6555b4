/*
 * Builds the price record that a session is to hold from the API's input, and works out which
 * places a new list of prices takes from people. The input is laid over the stored price, then
 * checked against general limits and, once places are held at it, against stricter rules on what
 * may still change. The second task compares the quotas under the old and the new list, person by
 * person. Neither writes to the session: they return a result or throw, and storing it is left to
 * the caller.
 */
import { randomUUID } from "node:crypto";
import type { GatheringSessionPriceCreateInput } from "../../core/graphql/types.generated";
import type { Context } from "../context";
import { ApiError, validationError } from "../errors";
import { heldRegistrations, ticketsOf } from "./places";
import { quotaOf, quotaTotal } from "./quotas";
import { eventOf } from "./read";
import type { GatheringSessionRecord, PriceRecord } from "./records";

/** An absent value keeps the stored one, null clears it. */
const keep = <Value>(given: Value | undefined, stored: Value): Value =>
  given === undefined ? stored : given;

/** People have paid, or are paying, for what the price was: it may only let in more. */
const checkSold = (price: PriceRecord, stored: PriceRecord) => {
  const { userProperties: user, childrenProperties: children } = price;
  const { userProperties: userWas, childrenProperties: childrenWas } = stored;
  // The first broken rule throws, so the order of the calls below decides which code the client
  // gets.
  const refuse = (rule: string, isBroken: boolean) => {
    if (isBroken) throw new ApiError(`gathering-session-price/${rule}`, "The price has been sold");
  };
  // A missing minimum counts as 0: going from none to 6 raises it, going from 6 to none does not.
  const raises = (now: number | null | undefined, was: number | null | undefined) =>
    (now ?? 0) > (was ?? 0);
  // A missing maximum counts as endless: going from none to 24 lowers it, going from 24 to none
  // does not.
  const lowers = (now: number | null | undefined, was: number | null | undefined) =>
    (now ?? Infinity) < (was ?? Infinity);

  refuse("price-change", price.price !== stored.price);
  // Of a free price only the amount is fixed; its audience may still be narrowed.
  if (stored.price === 0) return;
  refuse("cannot-remove-target", !stored.targets.every((target) => price.targets.includes(target)));
  // The rules for a group apply only if the price was already open to it. Adding a group takes
  // nothing from anyone.
  if (stored.targets.includes("USER")) {
    const contracts = user?.contract ?? [];
    const contractsWere = userWas?.contract ?? [];
    // An empty list of contracts admits everyone, so going from none to some is a restriction.
    // From CDI to CDI and CDD passes, from both to CDI alone is refused, and clearing the list
    // passes.
    const keepsAll =
      contractsWere.length > 0 && contractsWere.every((one) => contracts.includes(one));
    refuse("cannot-restrain-contracts", contracts.length > 0 && !keepsAll);
    refuse(
      "cannot-restrain-min-seniority",
      raises(user?.minSeniorityInMonths, userWas?.minSeniorityInMonths),
    );
    refuse(
      "cannot-restrain-max-seniority",
      lowers(user?.maxSeniorityInMonths, userWas?.maxSeniorityInMonths),
    );
    // No count means one place, as in `quotaOf`.
    refuse(
      "cannot-decrease-user-max-ticket-count",
      (price.userMaxTicketCount ?? 1) < (stored.userMaxTicketCount ?? 1),
    );
  }
  if (stored.targets.includes("CHILDREN")) {
    refuse("cannot-restrain-children-min-age", raises(children?.minAge, childrenWas?.minAge));
    refuse("cannot-restrain-children-max-age", lowers(children?.maxAge, childrenWas?.maxAge));
  }
};

const check = (price: PriceRecord, stored: PriceRecord | undefined, sold: number) => {
  if (!price.name.trim()) throw validationError({ name: "isNotEmpty" });
  if (price.price < 0) throw validationError({ price: "min" });
  // With 5 places held, a limit of 4 is refused and 5 passes. Null means no limit.
  if (price.maxTicketCount !== null && price.maxTicketCount < Math.max(sold, 1))
    throw validationError({ maxTicketCount: "min" });
  if (price.targets.length === 0) throw validationError({ targets: "arrayMinSize" });
  if (stored && sold > 0) checkSold(price, stored);
};

/** A price as it will be, checked against the places sold at it. */
export const writePrice = (
  context: Context,
  session: GatheringSessionRecord,
  input: GatheringSessionPriceCreateInput,
): PriceRecord => {
  // Without an id this finds nothing and a new price is made. An id that the session does not know
  // is an error, not a new price.
  const stored = session.prices.find(({ id }) => id === input.id);
  if (input.id && !stored) throw new ApiError("gathering-session-price/not-found");
  const { userProperties: user, childrenProperties: children } = input;
  // Name and targets come from the input each time, with duplicate targets dropped. A null amount
  // becomes 0, and a `maxTicketCount` of 0 becomes null, no limit, while a `userMaxTicketCount` of
  // 0 stays 0. The two groups of properties are replaced whole: giving only a minimum age clears
  // the maximum.
  const price: PriceRecord = {
    __typename: "GatheringSessionPrice",
    id: stored?.id ?? randomUUID(),
    name: input.name,
    price: keep(input.price, stored?.price ?? 0) ?? 0,
    maxTicketCount: keep(input.maxTicketCount, stored?.maxTicketCount ?? null) || null,
    targets: [...new Set(input.targets)],
    userMaxTicketCount: keep(input.userMaxTicketCount, stored?.userMaxTicketCount ?? null) ?? null,
    userProperties:
      user === undefined
        ? (stored?.userProperties ?? null)
        : user && {
            contract: user.contract ?? null,
            minSeniorityInMonths: user.minSeniorityInMonths ?? null,
            maxSeniorityInMonths: user.maxSeniorityInMonths ?? null,
          },
    childrenProperties:
      children === undefined
        ? (stored?.childrenProperties ?? null)
        : children && { minAge: children.minAge ?? null, maxAge: children.maxAge ?? null },
  };
  // Registrations still within their time to pay count as sold too.
  const sold = ticketsOf(heldRegistrations(session, context.now()), price.id).length;
  check(price, stored, stored ? sold : 0);
  const host = context.db.companies.get(eventOf(context, session).hostId);
  // Only a new price, or one that was free, needs the company's setting. A price that already cost
  // something can still be edited after the setting is turned off.
  if (price.price > 0 && !stored?.price && !host?.featureConfig.gathering.isPaidGatheringEnabled)
    throw new ApiError("gathering/paid-gathering-disabled", "The company sells no places");
  return price;
};

interface Excess {
  userId: string;
  priceId: string;
  quantity: number;
}

/**
 * The places that a new list of prices takes from people: all of a price that goes, and what a
 * narrower price no longer allows them. What was beyond the old rules already stays as it is.
 */
export const excessPlaces = (
  context: Context,
  session: GatheringSessionRecord,
  prices: PriceRecord[],
): Excess[] => {
  const held = heldRegistrations(session, context.now());
  const people = new Set(held.map(({ userId }) => userId));
  return session.prices.flatMap((before) => {
    // Prices are matched by id, so one that is replaced under a new id counts as gone.
    const after = prices.find(({ id }) => id === before.id);
    return [...people].flatMap((userId) => {
      const user = context.db.users.get(userId);
      const own = held.filter((registration) => registration.userId === userId);
      const owned = ticketsOf(own, before.id).length;
      // Someone whose user record is gone has no quota to compare, so they lose places only at a
      // price that goes.
      const beyond = (price: PriceRecord) =>
        user ? Math.max(owned - quotaTotal(quotaOf(context, user, session, price)), 0) : 0;
      // Holding 4 places where the old quota was 3 and the new one is 1, a person is 3 beyond now
      // and was 1 beyond before, so 2 are taken. If the price goes, all 4 are.
      const quantity = after ? Math.max(beyond(after) - beyond(before), 0) : owned;
      return quantity > 0 ? [{ userId, priceId: before.id, quantity }] : [];
    });
  });
};
