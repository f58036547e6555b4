import { useContext, useEffect, useRef, type ComponentProps } from "react";
import { mergeRefs } from "../mergeRefs";
import { KeyboardScrollContext } from "./KeyboardScrollContext";
import { scrollBehavior } from "../theme/motion";

// The keyboard must have finished sliding in, or the page would undo the scrolling. iPhones make the
// page lower only half a second after they tell of it.
const keyboardDelay = 600;

/** A scrolling block that keeps its focused field above the phone's keyboard. */
export const KeyboardScrollContainer = ({ ref, ...props }: ComponentProps<"div">) => {
  const element = useRef<HTMLDivElement>(null);
  const { registerScroller } = useContext(KeyboardScrollContext);

  useEffect(
    () =>
      registerScroller((amount) => {
        setTimeout(
          () => element.current?.scrollBy({ top: amount, behavior: scrollBehavior() }),
          keyboardDelay,
        );
      }),
    [registerScroller],
  );

  return <div ref={mergeRefs(element, ref)} {...props} />;
};
