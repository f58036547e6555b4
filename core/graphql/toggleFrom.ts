/**
 * For changes that turn over what is stored. That may have been turned already, in another tab or by
 * a press whose answer got lost: then it is turned once more, as the person wants what they pressed.
 */
export const toggleFrom = async <Answer>(
  wasShownOn: boolean,
  toggle: () => Promise<Answer>,
  isOn: (answer: Answer) => boolean,
): Promise<Answer> => {
  const answer = await toggle();
  return isOn(answer) === wasShownOn ? toggle() : answer;
};
