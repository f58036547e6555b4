import { useRef, type ReactNode } from "react";
import { env } from "../../core/settings/env";
import { cn } from "../cn";
import { Loader } from "../controls/Loader";
import { pullToRefreshThreshold, usePullGesture } from "./usePullGesture";

interface PullToRefreshProps {
  children: ReactNode;
  /** A refresh lasts until it has settled; a failure is told to the person. */
  onRefresh: () => Promise<unknown>;
}

/** In the phone app, pulling the content down refreshes it. A browser has its own gesture. */
export const PullToRefresh = ({ children, onRefresh }: PullToRefreshProps) => {
  const wrapper = useRef<HTMLDivElement>(null);
  const isEnabled = env.APP_IS_MOBILE_NATIVE;
  const { pull, isRefreshing } = usePullGesture(wrapper, onRefresh, isEnabled);
  const offset = isRefreshing ? pullToRefreshThreshold : pull / 3;

  return (
    <div ref={wrapper} className="relative flex-1">
      {isEnabled && (
        <output
          className={cn(
            "absolute inset-x-0 top-0 flex justify-center py-2",
            !isRefreshing && !pull && "invisible",
          )}
        >
          <Loader size="medium" />
        </output>
      )}
      <div
        className={cn("relative", !pull && "transition-[top]")}
        style={isEnabled ? { top: offset } : undefined}
      >
        {children}
      </div>
    </div>
  );
};
