import { useState, type ComponentProps, type DragEvent } from "react";
import { cn } from "../cn";
import { KitIcon } from "../icons/KitIcon";

interface FileDropZoneProps extends Omit<ComponentProps<"input">, "type" | "onChange"> {
  /** Called with what was dropped or chosen; the zone itself refuses nothing. */
  onFiles: (files: File[]) => void;
  status?: "error" | undefined;
}

const borders = {
  default: "border-neutral-light bg-neutral-lightest hover:border-primary-dark",
  over: "border-primary-dark bg-primary-lightest",
  error: "border-error bg-error-lighter",
  disabled: "border-neutral-lighter bg-neutral-lightest text-neutral-medium",
};

/** Takes files by dropping them, by a click or by the keyboard. */
export const FileDropZone = ({
  onFiles,
  status,
  disabled,
  className,
  children,
  ...input
}: FileDropZoneProps) => {
  const [isOver, setIsOver] = useState(false);

  const handleDrag = (event: DragEvent<HTMLLabelElement>) => {
    // Without this the browser would leave the page to show the file.
    event.preventDefault();
    setIsOver(event.type === "dragover" && !disabled);
  };
  const handleDrop = (event: DragEvent<HTMLLabelElement>) => {
    handleDrag(event);
    const files = Array.from(event.dataTransfer.files);
    if (!disabled && files.length) onFiles(files);
  };

  const look = disabled ? "disabled" : isOver ? "over" : (status ?? "default");
  return (
    // eslint-disable-next-line jsx-a11y/no-noninteractive-element-interactions -- the input has the same by click and keyboard
    <label
      aria-disabled={disabled}
      onDragOver={handleDrag}
      onDragLeave={handleDrag}
      onDrop={handleDrop}
      className={cn(
        "relative flex min-h-24 items-center justify-center gap-3 rounded-lg border-[1.5px] border-dashed px-4 py-5 text-center text-body transition-colors",
        "has-focus-visible:outline-2 has-focus-visible:outline-offset-2 has-focus-visible:outline-neutral-darkest",
        borders[look],
        className,
      )}
    >
      <KitIcon name="UploadOutline" size={24} className="shrink-0 text-neutral-medium" />
      <span>{children}</span>
      <input
        {...input}
        type="file"
        disabled={disabled}
        aria-invalid={status === "error" || undefined}
        className="sr-only"
        onChange={({ target }) => {
          const files = Array.from(target.files ?? []);
          // So that the same file can be chosen again.
          target.value = "";
          if (files.length) onFiles(files);
        }}
      />
    </label>
  );
};
