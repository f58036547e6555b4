import { isNetworkFailure } from "../errors/graphqlErrors";

/**
 * For changes that turn over what is stored. That may have been turned already, in another tab or by
 * a request whose answer got lost: then it is turned once more, as the person wants what they pressed.
 */
export const toggleFrom = async <Answer>(
  wasShownOn: boolean,
  toggle: () => Promise<Answer>,
  isOn: (answer: Answer) => boolean,
): Promise<Answer> => {
  const answer = await toggle().catch((error: unknown) => {
    if (!isNetworkFailure(error)) throw error;
    return toggle();
  });
  return isOn(answer) === wasShownOn ? toggle() : answer;
};
