import { useRef } from "react";
import { graphqlErrorsOf } from "../errors/graphqlErrors";
import { isTurnedAway } from "./onceLink";

interface Stored<Input, Id> {
  id: Id;
  /** What the server holds for sure. */
  holds: Input;
  isSure: boolean;
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

const isRefusal = (error: unknown) => {
  const errors = graphqlErrorsOf(error);
  return errors.length > 0 && !errors.some(isTurnedAway);
};

/**
 * Stores something new once, however often the person tries: what is corrected after a lost answer, or
 * after a later step failed, corrects the record that is there by now. What was sent first is sent once
 * more for that: its key brings the record, or makes it if the first try never arrived.
 */
export const useDraftOnce = <Input, Id = string>(
  create: (input: Input, isRetry: boolean) => Promise<Id>,
  correct: (id: Id, input: Input, held: Input) => Promise<unknown>,
) => {
  const lost = useRef<Input>(undefined);
  const stored = useRef<Stored<Input, Id>>(undefined);

  const send = async (input: Input): Promise<Stored<Input, Id>> => {
    const isRetry = lost.current !== undefined;
    const holds = lost.current ?? input;
    lost.current = holds;
    try {
      const id = await create(holds, isRetry);
      lost.current = undefined;
      return { id, holds, isSure: true };
    } catch (error) {
      if (!isRefusal(error)) throw error;
      lost.current = undefined;
      // What was refused is the old content: the person has corrected it since.
      if (!isSame(holds, input)) return send(input);
      throw error;
    }
  };

  return {
    /** Gives what `create` gave, the record's id, once the server holds that input. */
    store: async (input: Input): Promise<Id> => {
      const known = (stored.current ??= await send(input));
      if (!known.isSure || !isSame(known.holds, input)) {
        known.isSure = false;
        await correct(known.id, input, known.holds);
        stored.current = { id: known.id, holds: input, isSure: true };
      }
      return known.id;
    },
    /** For a form that stays: the next input is another record's. */
    forget: () => {
      lost.current = undefined;
      stored.current = undefined;
    },
  };
};
