import { Suspense, useState } from "react";
import { cn } from "../cn";
import type { BoundProps, ValueControl } from "../forms/binding";
import { loadAhead } from "../../core/timing/loadAhead";
import type { DeltaDocument } from "./delta";
import type { DeltaEditorProps } from "./DeltaEditor";

const findEditor = loadAhead<DeltaEditorProps>(() => import("./DeltaEditor"));

type DeltaEditorFieldProps = DeltaEditorProps & Partial<BoundProps> & ValueControl<DeltaDocument>;

/** The editor of Delta documents as a field of a form; its code comes after the form's own. */
export const DeltaEditorField = (props: DeltaEditorFieldProps) => {
  const [DeltaEditor] = useState(findEditor);
  const className = cn("w-full", props.status === "error" && "border-error", props.className);
  return (
    // In narrow windows the tools take two lines.
    <Suspense fallback={<div aria-busy className={cn("min-h-68 lg:min-h-52", className)} />}>
      <DeltaEditor {...props} className={className} />
    </Suspense>
  );
};
DeltaEditorField.bindsValue = true as const;
