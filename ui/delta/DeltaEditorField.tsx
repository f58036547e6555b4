import { Suspense, useState } from "react";
import { cn } from "../cn";
import type { BoundProps, ValueControl } from "../forms/binding";
import { loadAhead } from "../../core/timing/loadAhead";
import type { DeltaDocument } from "./delta";
import type { DeltaEditorProps } from "./DeltaEditor";

const findEditor = loadAhead<DeltaEditorProps>(() => import("./DeltaEditor"));

/** The stored text, about where the editor will show it. In narrow windows the tools take more lines. */
const WaitingText = ({
  document,
  className,
}: {
  document: DeltaDocument | null | undefined;
  className: string;
}) => (
  <div
    aria-busy
    className={cn(
      "min-h-68 rounded-lg border border-neutral-light px-4 pt-31 pb-3.5 text-base/7 wrap-anywhere whitespace-pre-wrap lg:min-h-52 lg:pt-15",
      className,
    )}
  >
    {document?.ops.map(({ insert }) => (typeof insert === "string" ? insert : ""))}
  </div>
);

type DeltaEditorFieldProps = DeltaEditorProps & Partial<BoundProps> & ValueControl<DeltaDocument>;

/** The editor of Delta documents as a field of a form; its code comes after the form's own. */
export const DeltaEditorField = (props: DeltaEditorFieldProps) => {
  const [DeltaEditor] = useState(findEditor);
  const className = cn("w-full", props.status === "error" && "border-error", props.className);
  return (
    <Suspense fallback={<WaitingText document={props.value} className={className} />}>
      <DeltaEditor {...props} className={className} />
    </Suspense>
  );
};
DeltaEditorField.bindsValue = true as const;
