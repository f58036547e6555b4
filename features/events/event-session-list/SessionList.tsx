import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from "react";
import { flushSync } from "react-dom";
import { InfiniteList } from "../../../ui/lists/InfiniteList";
import { GatheringUserSessionBlock } from "../session-registration-block/GatheringUserSessionBlock";
import { scrollBehavior } from "../../../ui/theme/motion";

export interface SessionListHandle {
  scrollTo: (sessionId: string) => void;
}

interface SessionListProps<Session> {
  sessions: readonly Session[];
  renderSession: (session: Session) => ReactNode;
  ref: Ref<SessionListHandle>;
}

const step = 10;

/** The sessions one under the other; those further down are drawn as the person gets there. */
export const SessionList = <Session extends { id: string }>({
  sessions,
  renderSession,
  ref,
}: SessionListProps<Session>) => {
  const list = useRef<HTMLDivElement>(null);
  const [shown, setShown] = useState(step);

  useImperativeHandle(ref, () => ({
    scrollTo: (sessionId) => {
      const index = sessions.findIndex(({ id }) => id === sessionId);
      flushSync(() => setShown(Math.max(shown, index + 1)));
      requestAnimationFrame(() =>
        list.current
          ?.querySelector(`[data-key="${CSS.escape(sessionId)}"]`)
          ?.scrollIntoView({ behavior: scrollBehavior(), block: "center" }),
      );
    },
  }));

  return (
    <InfiniteList
      ref={list}
      wrapperClassName="gap-4"
      items={sessions.slice(0, shown)}
      renderItem={renderSession}
      renderItemSkeleton={() => <GatheringUserSessionBlock.Skeleton />}
      onEndReached={shown < sessions.length ? () => setShown(shown + step) : undefined}
    />
  );
};
