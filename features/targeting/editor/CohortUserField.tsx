import type { RefCallback } from "react";
import type { BoundProps } from "../../../ui/forms/binding";
import { CohortUser, type CohortUserProps } from "./CohortUser";

type CohortUserFieldProps = Omit<CohortUserProps, "ref"> &
  Partial<BoundProps> & { ref?: RefCallback<Pick<HTMLElement, "focus">> };

/** The audience of a form: stands in a FormField, usually named "cohort". */
export const CohortUserField = ({
  ref,
  name: _name,
  status: _status,
  "aria-invalid": _isInvalid,
  "aria-required": _isRequired,
  ...props
}: CohortUserFieldProps) => (
  <CohortUser
    {...props}
    ref={(box) => {
      // The form brings the focus to the card of the wrong criterion.
      const focus = () => (box?.querySelector<HTMLElement>("[data-wrong]") ?? box)?.focus();
      if (box) ref?.({ focus });
    }}
  />
);
CohortUserField.bindsValue = true as const;
