import { cloneElement, Fragment, type ReactElement, type ReactNode } from "react";

interface RepeatProps {
  count: number;
  children: ReactElement | ((index: number) => ReactNode);
}

/** Draws the same thing several times, as lists do while they load. */
export const Repeat = ({ count, children }: RepeatProps) =>
  Array.from({ length: count }, (_, index) =>
    typeof children === "function" ? (
      <Fragment key={index}>{children(index)}</Fragment>
    ) : (
      cloneElement(children, { key: index })
    ),
  );
