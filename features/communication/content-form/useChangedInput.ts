import { useRef } from "react";
import type { CohortUserValue } from "../../targeting/audience/cohortUserValue";
import { toAudienceInput } from "./toAudienceInput";

interface Held<Content extends object> {
  content: Content;
  cohort: CohortUserValue | undefined;
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

const changedInput = <Content extends object>(
  before: Held<Content> | undefined,
  after: Held<Content>,
): Partial<Content> & Partial<ReturnType<typeof toAudienceInput>> => {
  const stored = new Map<string, unknown>(Object.entries(before?.content ?? {}));
  const audience = after.cohort && toAudienceInput(after.cohort);
  return {
    ...(Object.fromEntries(
      Object.entries(after.content).filter(([name, value]) => !isSame(value, stored.get(name))),
    ) as Partial<Content>),
    // Its parts only mean something together.
    ...(!isSame(audience, before?.cohort && toAudienceInput(before.cohort)) && audience),
  };
};

/**
 * What the person changed of stored content. The rest stays as it is by now: another administrator
 * may have gone on with it, or narrowed its audience.
 */
export const useChangedInput = () => {
  const isRetry = useRef(false);
  return <Content extends object>(before: Held<Content> | undefined, after: Held<Content>) => {
    // After a failure nobody knows what was stored: then everything is sent.
    const input = changedInput(isRetry.current ? undefined : before, after);
    isRetry.current = true;
    return input;
  };
};
