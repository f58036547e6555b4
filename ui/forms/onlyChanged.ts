/**
 * What an update sends of all that a form could say: the parts that the person changed. The rest may be
 * old by now, and would undo what others have saved since. Gives nothing when there is nothing to send.
 */
export const onlyChanged = <Input extends object>(
  input: Input,
  changed: object,
): Partial<Input> | undefined => {
  const parts = Object.entries(input).filter(([name]) => name in changed);
  return parts.length ? (Object.fromEntries(parts) as Partial<Input>) : undefined;
};
