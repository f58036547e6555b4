/*
 * Draws the frame around one input: an optional decorator on each side, the control in the middle
 * and a class for the state. It keeps no state itself; the caller works it out and passes it in.
 * The mouse handlers and the ref land on the outer div, so they cover the decorators as well as
 * the control.
 */
import type { MouseEventHandler, ReactElement, ReactNode, Ref } from "react";
import { cn } from "../cn";
import { KitIcon, type KitIconName } from "../icons/KitIcon";
import type { InputState } from "./useInputState";
import "./inputs.css";

/** The name of a kit icon, or any element. */
export type Decorator = KitIconName | ReactElement;

interface InputWrapperProps {
  state?: InputState;
  decoratorLeft?: Decorator | undefined;
  decoratorRight?: Decorator | undefined;
  onClick?: MouseEventHandler<HTMLElement> | undefined;
  onMouseEnter?: MouseEventHandler<HTMLElement> | undefined;
  onMouseLeave?: MouseEventHandler<HTMLElement> | undefined;
  className?: string | undefined;
  children: ReactElement;
  ref?: Ref<HTMLDivElement> | undefined;
}

/**
 * States without an entry, such as "default", add no class.
 */
const modifiers: Partial<Record<InputState, string>> = {
  disabled: "input-wrapper--disabled",
  hovered: "input-wrapper--hover",
  focused: "input-wrapper--focus",
  error: "input-wrapper--error",
  warning: "input-wrapper--warning",
};

/**
 * An element is drawn as it came, with its own size and colour, and undefined draws nothing.
 */
const draw = (decorator: Decorator | undefined): ReactNode =>
  typeof decorator === "string" ? (
    <KitIcon name={decorator} size={24} className="shrink-0 text-neutral-medium" />
  ) : (
    decorator
  );

/** The frame that every input shares. */
export const InputWrapper = ({
  state = "default",
  decoratorLeft,
  decoratorRight,
  className,
  children,
  ...props
}: InputWrapperProps) => (
  <div role="presentation" className={cn("input-wrapper", modifiers[state], className)} {...props}>
    {draw(decoratorLeft)}
    <div className="input-wrapper__content">{children}</div>
    {draw(decoratorRight)}
  </div>
);
