import { useContext, useEffect, useRef, type ComponentProps } from "react";
import { mergeRefs } from "../mergeRefs";
import { KeyboardScrollContext } from "./KeyboardScrollContext";
import { scrollBehavior } from "../theme/motion";

/** A scrolling block that keeps its focused field above the phone's keyboard. */
export const KeyboardScrollContainer = ({ ref, ...props }: ComponentProps<"div">) => {
  const element = useRef<HTMLDivElement>(null);
  const { registerScroller } = useContext(KeyboardScrollContext);

  useEffect(
    () =>
      registerScroller((amount) =>
        element.current?.scrollBy({ top: amount, behavior: scrollBehavior() }),
      ),
    [registerScroller],
  );

  return <div ref={mergeRefs(element, ref)} {...props} />;
};
