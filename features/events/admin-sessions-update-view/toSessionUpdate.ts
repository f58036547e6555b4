/*
 * Builds the input of a session update from the form's values. The changed fields decide which
 * keys are present, the values fill them, and the stored session tells what has to be cleared
 * explicitly. The difference between an absent key and null has to survive each step here.
 */
import type {
  GatheringSessionPriceCreateInput,
  GatheringSessionUpdateInput,
} from "../../../core/graphql/types.generated";
import { chosenSessionName } from "../session-form/chosenSessionName";
import type {
  GatheringSessionFormValues,
  GatheringSessionPriceValue,
} from "../session-form/gatheringSessionFormValues";
import type { StoredPrice } from "../session-form/priceFromRecord";
import { priceToInput } from "../session-form/priceToInput";
import type { StoredSession } from "../session-form/sessionToFormValues";

/** For the API, what is absent stays and null goes. */
const toPriceUpdate = (
  price: GatheringSessionPriceValue,
  stored: StoredPrice | undefined,
): GatheringSessionPriceCreateInput => {
  const { userProperties, childrenProperties, ...input } = priceToInput(price);
  // An empty contract list is left out instead of being sent as an empty array.
  const user = userProperties && {
    ...userProperties,
    contract: userProperties.contract?.length ? userProperties.contract : undefined,
  };
  // Null is sent only where something is stored that can be cleared. A new ticket has no stored
  // counterpart, so its empty fields stay absent.
  const cleared = (properties: unknown) => (properties ? null : undefined);
  // With a stored maximum of 40, an emptied field gives null; with none stored it gives undefined.
  // A written 0 is kept, since ?? replaces only null and undefined.
  return {
    ...input,
    maxTicketCount: price.maxTicketCount ?? (stored?.maxTicketCount ? null : undefined),
    price: price.price ?? (stored?.price ? null : undefined),
    userProperties: user ?? cleared(stored?.userProperties),
    childrenProperties: childrenProperties ?? cleared(stored?.childrenProperties),
  };
};

/** Only what was changed; tickets always as a whole list, for one that is missing is removed. */
export const toSessionUpdate = (
  { address, ...values }: GatheringSessionFormValues,
  changed: Partial<GatheringSessionFormValues>,
  stored: Pick<StoredSession, "name" | "prices" | "sessionStart">,
): GatheringSessionUpdateInput => {
  // Looks for the key, not its value: an emptied field is undefined in the changes and still
  // counts.
  const has = (name: keyof GatheringSessionFormValues) => name in changed;
  // Without a chosen name, a new start sends the name along, although nobody has edited it.
  const nameFollows = has("sessionStart") && !chosenSessionName(stored);
  return {
    ...(has("address") && { customLocation: address }),
    ...(has("maxTicketCount") && { maxTicketCount: values.maxTicketCount ?? null }),
    ...((has("name") || nameFollows) && { name: values.name }),
    ...(has("registrationStart") && { registrationStart: values.registrationStart }),
    ...(has("registrationEnd") && { registrationEnd: values.registrationEnd }),
    ...(has("sessionStart") && { sessionStart: values.sessionStart }),
    ...(has("sessionEnd") && { sessionEnd: values.sessionEnd }),
    ...(has("prices") && {
      prices: values.prices.map((price) =>
        toPriceUpdate(
          price,
          stored.prices.find(({ id }) => id === price.id),
        ),
      ),
    }),
  };
};
