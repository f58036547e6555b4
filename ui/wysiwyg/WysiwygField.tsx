import { lazy, Suspense } from "react";
import { cn } from "../cn";
import type { BoundProps, ValueControl } from "../forms/binding";
import type { WysiwygProps } from "./Wysiwyg";

const Wysiwyg = lazy(() => import("./Wysiwyg"));

type WysiwygFieldProps = WysiwygProps & Partial<BoundProps> & ValueControl<string>;

/**
 * The editor as a field of a form. The form's value follows the text but is never put back into it:
 * `defaultValue` is what the editor starts with. The editor's code loads with the first field.
 */
export const WysiwygField = (props: WysiwygFieldProps) => {
  const className = cn(
    "w-full rounded-lg border border-neutral-light",
    props.status === "error" && "border-error",
    props.className,
  );
  return (
    <Suspense fallback={<div aria-busy className={cn("min-h-40", className)} />}>
      <Wysiwyg {...props} className={className} />
    </Suspense>
  );
};
WysiwygField.bindsValue = true as const;
