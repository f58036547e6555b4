import { cloneElement, type ReactElement } from "react";
import { useController } from "react-hook-form";
import { markersOf, type BoundProps } from "./binding";

interface BoundControlProps {
  child: ReactElement<Record<string, unknown>>;
  bound: BoundProps;
}

/** Gives a control that works on a value the form's value of its name. */
export const BoundControl = ({ child, bound }: BoundControlProps) => {
  const { field } = useController({ name: bound.name });
  const { bindsValue } = markersOf(child);
  const adapted = typeof bindsValue === "function" ? bindsValue(field, child.props) : {};
  return cloneElement(child, { ...field, ...adapted, ...bound });
};
