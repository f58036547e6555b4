import {
  createElement,
  Suspense,
  useEffect,
  useState,
  type ComponentType,
  type MouseEvent,
} from "react";
import { patientOverlay } from "../../core/timing/patientLazy";

/** What the trigger of a menu takes so that the menu can load and open. */
export interface MenuTriggerEvents {
  "aria-busy"?: boolean | undefined;
  onPointerEnter?: () => void;
  onFocus?: () => void;
  onClick?: (event: MouseEvent) => void;
}

/** A menu that is open from the start doesn't know that a key opened it: then its first entry is next. */
const FirstEntry = () => {
  useEffect(() => {
    const enter = ({ target }: FocusEvent) => {
      if (target instanceof Element && target.matches('[role="menu"]'))
        target.dispatchEvent(new KeyboardEvent("keydown", { key: "ArrowDown", bubbles: true }));
    };
    document.addEventListener("focusin", enter, { once: true });
    return () => document.removeEventListener("focusin", enter);
  }, []);
  return null;
};

/**
 * A menu whose code loads when a pointer or the focus comes near its trigger. The loaded menu opens
 * by itself and brings the same trigger along.
 */
export const lazyMenu = <Props extends object>(
  Trigger: ComponentType<Props & MenuTriggerEvents>,
  load: () => Promise<{ default: ComponentType<Props> }>,
) => {
  const Menu: ComponentType<Props> = patientOverlay(load);
  const preload = () => void load().catch(() => {});

  return function LazyMenu(props: Props) {
    const [isUsed, setIsUsed] = useState(false);
    const [isByKey, setIsByKey] = useState(false);
    const trigger = createElement(Trigger, {
      ...props,
      "aria-busy": isUsed || undefined,
      onPointerEnter: preload,
      onFocus: preload,
      onClick: ({ detail }) => {
        setIsUsed(true);
        setIsByKey(!detail);
      },
    });
    if (!isUsed) return trigger;
    return (
      <Suspense fallback={trigger}>
        {createElement(Menu, props)}
        {isByKey && <FirstEntry />}
      </Suspense>
    );
  };
};
