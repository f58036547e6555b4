import { createElement, lazy, Suspense, useState, type ComponentType } from "react";

/** What the trigger of a menu takes so that the menu can load and open. */
export interface MenuTriggerEvents {
  "aria-busy"?: boolean | undefined;
  onPointerEnter?: () => void;
  onFocus?: () => void;
  onClick?: () => void;
}

/**
 * A menu whose code loads when a pointer or the focus comes near its trigger. The loaded menu opens
 * by itself and brings the same trigger along.
 */
export const lazyMenu = <Props extends object>(
  Trigger: ComponentType<Props & MenuTriggerEvents>,
  load: () => Promise<{ default: ComponentType<Props> }>,
) => {
  const Menu: ComponentType<Props> = lazy(load);
  const preload = () => void load().catch(() => {});

  return function LazyMenu(props: Props) {
    const [isUsed, setIsUsed] = useState(false);
    const trigger = createElement(Trigger, {
      ...props,
      "aria-busy": isUsed || undefined,
      onPointerEnter: preload,
      onFocus: preload,
      onClick: () => setIsUsed(true),
    });
    return isUsed ? <Suspense fallback={trigger}>{createElement(Menu, props)}</Suspense> : trigger;
  };
};
