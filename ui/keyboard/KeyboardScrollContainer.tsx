import { useContext, useEffect, useRef, type ComponentProps } from "react";
import { KeyboardScrollContext } from "./KeyboardScrollContext";

// The keyboard must have finished sliding in, or the page would undo the scrolling.
const keyboardDelay = 400;

/** A scrolling block that keeps its focused field above the phone's keyboard. */
export const KeyboardScrollContainer = ({ ref, ...props }: ComponentProps<"div">) => {
  const element = useRef<HTMLDivElement>(null);
  const { registerScroller } = useContext(KeyboardScrollContext);

  useEffect(
    () =>
      registerScroller((amount) => {
        setTimeout(
          () => element.current?.scrollBy({ top: amount, behavior: "smooth" }),
          keyboardDelay,
        );
      }),
    [registerScroller],
  );

  return (
    <div
      ref={(node) => {
        element.current = node;
        if (typeof ref === "function") return ref(node);
        if (ref) ref.current = node;
        return undefined;
      }}
      {...props}
    />
  );
};
