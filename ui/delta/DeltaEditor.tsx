import { useEffect, useEffectEvent, useLayoutEffect, useRef, type Ref } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import type { DeltaDocument } from "./delta";
import { createDeltaEngine, type DeltaEngine } from "./engine";
import { labelTools } from "./labelTools";
import { linkTypedAddress } from "./linkTypedAddress";
import "../wysiwyg/wysiwyg.css";
import "quill-next/dist/quill.snow.css";
import "./delta.css";

export interface DeltaEditorProps {
  value?: DeltaDocument | null | undefined;
  /** Receives the whole document after every change. */
  onChange?: ((value: DeltaDocument) => void) | undefined;
  onBlur?: (() => void) | undefined;
  placeholder?: string;
  className?: string | undefined;
  ref?: Ref<Pick<HTMLElement, "focus">> | undefined;
  id?: string | undefined;
  "aria-labelledby"?: string | undefined;
  "aria-describedby"?: string | undefined;
  "aria-invalid"?: true | undefined;
}

const DeltaEditor = ({
  value,
  onChange,
  onBlur,
  placeholder = "",
  className,
  ref,
  id,
  "aria-labelledby": labelledBy,
  "aria-describedby": describedBy,
  "aria-invalid": invalid,
}: DeltaEditorProps) => {
  const { t } = useTranslation("communication");
  const frame = useRef<HTMLDivElement>(null);
  const engine = useRef<DeltaEngine>(undefined);

  const start = useEffectEvent((element: HTMLElement) => {
    const current = createDeltaEngine(element, placeholder);
    labelTools(element.parentElement!, t);
    current.on("text-change", (_change, _before, source) => {
      if (source !== "user") return;
      linkTypedAddress(current);
      onChange?.({ ops: current.getContents().ops });
    });
    return current;
  });

  // Before the frame is drawn, or an empty one would pull up what stands under it.
  useLayoutEffect(() => {
    const parent = frame.current!;
    const element = parent.appendChild(document.createElement("div"));
    engine.current = start(element);
    return () => parent.replaceChildren();
  }, []);

  useLayoutEffect(() => {
    const current = engine.current;
    // While the person writes, the value only repeats what the engine holds.
    if (!value || !current || current.hasFocus()) return;
    // Written anew, the text would forget where it is being clicked.
    if (JSON.stringify(value.ops) !== JSON.stringify(current.getContents().ops))
      current.setContents(value.ops, "silent");
  }, [value]);

  useEffect(() => {
    const attributes = {
      id,
      role: "textbox",
      "aria-multiline": "true",
      "aria-labelledby": labelledBy,
      "aria-label": labelledBy ? undefined : placeholder,
      "aria-describedby": describedBy,
      "aria-invalid": invalid && "true",
    };
    for (const [name, text] of Object.entries(attributes))
      if (text) engine.current?.root.setAttribute(name, text);
      else engine.current?.root.removeAttribute(name);
  }, [id, labelledBy, describedBy, invalid, placeholder]);

  useEffect(() => {
    const field = { focus: () => engine.current?.focus() };
    if (typeof ref === "function") return ref(field) ?? (() => void ref(null));
    if (ref) ref.current = field;
    return undefined;
  }, [ref]);

  return (
    <div
      ref={frame}
      // From the text to a tool nobody leaves the field.
      onBlur={({ currentTarget, relatedTarget }) => {
        if (!currentTarget.contains(relatedTarget)) onBlur?.();
      }}
      className={cn("delta-editor wysiwyg", className)}
    />
  );
};

export default DeltaEditor;
