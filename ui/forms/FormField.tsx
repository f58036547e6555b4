/*
 * Ties an input to the form around it and draws its label, help text and errors. The name leads to
 * the registration and the error lines, and together with the form's id to the element ids that
 * link label, input and messages. Each child element is bound in one of three ways, chosen by its
 * markers. The component must stand inside a FormProvider.
 */
import {
  Children,
  cloneElement,
  isValidElement,
  use,
  useEffect,
  type ComponentProps,
  type ReactElement,
  type ReactNode,
} from "react";
import { useFormContext, useFormState } from "react-hook-form";
import { cn } from "../cn";
import { markersOf, type BoundProps } from "./binding";
import { BoundControl } from "./BoundControl";
import { fieldErrorLines } from "./fieldErrorLines";
import { FieldMessages } from "./FieldMessages";
import { FormIdContext } from "./FormIdContext";
import { useJustLeft } from "./useJustLeft";

interface FormFieldProps extends ComponentProps<"div"> {
  /** The path of the value, dotted when it is nested. */
  name: string;
  label?: ReactNode;
  /**
   * Adds the star and aria-required only; no rule is registered, so the schema must demand the
   * value itself.
   */
  required?: boolean;
  /** Stands at the far right of the label. */
  appendToLabel?: ReactNode;
  note?: ReactNode;
  /**
   * Reaches only children that are registered directly, not those with a marker.
   */
  valueAsDate?: boolean;
  /** Fields whose change validates this one again. */
  deps?: string[];
  skipRef?: boolean;
}

/** A labelled input of the form around it, with every failing rule under it. */
export const FormField = ({
  name,
  label,
  required = false,
  appendToLabel,
  note,
  valueAsDate,
  deps,
  skipRef = false,
  className,
  children,
  ...props
}: FormFieldProps) => {
  const { control, getValues, register, subscribe, trigger } = useFormContext();
  const formId = use(FormIdContext);
  // With form id "edit" and name "city" this gives "edit-city", and "edit-city-messages" for the
  // block below.
  const id = formId ? `${formId}-${name}` : name;
  const { errors, isSubmitting, submitCount } = useFormState({ control, name, exact: true });
  const { isJustLeft, handlers } = useJustLeft(isSubmitting, submitCount);
  const lines = fieldErrorLines(errors, name);

  // A joined string stays equal between renders, where a fresh array would subscribe anew each
  // time. Names therefore can't contain a comma.
  const followed = deps?.join();
  useEffect(() => {
    if (!followed) return undefined;
    const names = followed.split(",");
    return subscribe({
      formState: { values: true },
      // A change that carries no name starts no check. Zero and false count as filled in.
      callback: ({ name: changed }) => {
        // What is still to be filled in isn't wrong yet.
        const isEmpty = [undefined, null, ""].includes(getValues(name));
        if (changed && names.includes(changed) && !isEmpty) void trigger(name);
      },
    });
  }, [followed, getValues, name, subscribe, trigger]);

  const hasMessages = Boolean(note) || lines.length > 0;
  const messagesId = `${id}-messages`;
  const labelId = `${id}-label`;
  const bound: BoundProps = {
    id,
    name,
    status: lines.length ? "error" : undefined,
    "aria-invalid": lines.length ? true : undefined,
    "aria-required": required || undefined,
    "aria-describedby": hasMessages ? messagesId : undefined,
  };

  // bindsValue wins over usesController; a child with neither is registered directly. Just the
  // first kind gets aria-labelledby, the others rely on the label's htmlFor.
  const bind = (child: ReactElement<Record<string, unknown>>) => {
    const { usesController, bindsValue } = markersOf(child);
    const labelled = { ...bound, "aria-labelledby": label ? labelId : undefined };
    if (bindsValue) return <BoundControl child={child} bound={labelled} />;
    if (usesController) return cloneElement(child, { ...bound });
    // Through the ref react-hook-form focuses a refused field, so skipRef gives that up.
    const { ref, ...registration } = register(name, {
      ...(valueAsDate && { valueAsDate }),
    });
    return cloneElement(child, { ...bound, ...registration, ...(!skipRef && { ref }) });
  };

  return (
    <div className={cn("w-full text-left", className)} {...props}>
      {label && (
        <div className="mb-1.5 flex items-baseline justify-between gap-3">
          <label id={labelId} htmlFor={id} className="text-body font-semibold">
            {label}
            {required && (
              <span aria-hidden className="text-error">
                {" *"}
              </span>
            )}
          </label>
          {appendToLabel}
        </div>
      )}
      <div className="flex items-center gap-2" {...handlers}>
        {Children.map(children, (child) =>
          isValidElement<Record<string, unknown>>(child) ? bind(child) : child,
        )}
      </div>
      {hasMessages && (
        <FieldMessages
          id={messagesId}
          note={note}
          lines={lines}
          isJustLeft={isJustLeft}
          isSubmitting={isSubmitting}
        />
      )}
    </div>
  );
};
