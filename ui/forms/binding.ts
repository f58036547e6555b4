import type { ReactElement, RefCallback } from "react";
import type { ControllerRenderProps } from "react-hook-form";

/** What FormField gives to its inputs. */
export interface BoundProps {
  id: string;
  name: string;
  status?: "error" | undefined;
  "aria-describedby"?: string | undefined;
  "aria-invalid"?: true | undefined;
  "aria-required"?: true | undefined;
  "aria-labelledby"?: string | undefined;
}

/** What a control that works on a value, and not on an element's text, takes. */
export interface ValueControl<Value> {
  value?: Value | undefined;
  onChange?: ((value: Value) => void) | undefined;
  onBlur?: (() => void) | undefined;
  /** The element that takes the focus when the value is wrong. */
  ref?: RefCallback<HTMLElement> | undefined;
}

/** Such a control that is made of several elements, and needs a name for them together. */
export interface GroupControl<Value> extends ValueControl<Value> {
  id?: string;
  disabled?: boolean;
  className?: string;
  "aria-label"?: string;
  "aria-labelledby"?: string;
  "aria-describedby"?: string;
}

type Adapter = (
  field: ControllerRenderProps,
  props: Record<string, unknown>,
) => Record<string, unknown>;

interface Markers {
  /** Binds itself to the form by its name. */
  usesController?: true;
  /** Takes `value` and `onChange`; a function translates between the form's value and its own. */
  bindsValue?: true | Adapter;
}

export const markersOf = ({ type }: ReactElement): Markers =>
  typeof type === "string" ? {} : (type as Markers);
