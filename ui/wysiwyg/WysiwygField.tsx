import { Suspense, useState } from "react";
import { cn } from "../cn";
import type { BoundProps, ValueControl } from "../forms/binding";
import { loadAhead } from "../../core/timing/loadAhead";
import type { WysiwygProps } from "./Wysiwyg";
import "./editor.css";
import "./tools/toolbar.css";
import "./wysiwyg.css";

const findEditor = loadAhead<WysiwygProps>(() => import("./Wysiwyg"));
const findSafeHtml = loadAhead<{ html: string | undefined; className: string }>(async () => ({
  default: (await import("../html/SafeHtml")).SafeHtml,
}));

/** The stored text, where the editor will show it. */
const WaitingText = ({ html, className }: { html: string | undefined; className: string }) => {
  const [SafeHtml] = useState(findSafeHtml);
  return (
    <div aria-busy className={cn("wysiwyg company-custom-font-content", className)}>
      <div className="wysiwyg-toolbar" />
      <Suspense fallback={<div className="wysiwyg__waiting-text" />}>
        <SafeHtml html={html} className="wysiwyg__waiting-text" />
      </Suspense>
    </div>
  );
};

type WysiwygFieldProps = WysiwygProps & Partial<BoundProps> & ValueControl<string>;

/**
 * The editor as a field of a form. The form's value follows the text but is never put back into it:
 * `defaultValue` is what the editor starts with. The editor's code comes after the form's own.
 */
export const WysiwygField = (props: WysiwygFieldProps) => {
  const [Editor] = useState(findEditor);
  const className = cn(
    "wysiwyg-frame",
    props.status === "error" && "wysiwyg-frame--error",
    props.className,
  );
  return (
    <Suspense fallback={<WaitingText html={props.defaultValue} className={className} />}>
      <Editor {...props} className={className} />
    </Suspense>
  );
};
WysiwygField.bindsValue = true as const;
