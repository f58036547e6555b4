import { useRef } from "react";
import { graphqlErrorsOf } from "../errors/graphqlErrors";

/**
 * Creates a draft once, also when the first answer got lost and the person has gone on writing. What
 * was sent then is sent once more: its key brings the draft that is there by now. Tells what it holds.
 */
export const useDraftOnce = <Input>(create: (input: Input) => Promise<string>) => {
  const lost = useRef<Input>(undefined);
  return async (input: Input): Promise<{ id: string; holds: Input }> => {
    const holds = lost.current ?? input;
    lost.current = holds;
    try {
      const id = await create(holds);
      lost.current = undefined;
      return { id, holds };
    } catch (error) {
      if (graphqlErrorsOf(error).length) lost.current = undefined;
      throw error;
    }
  };
};
