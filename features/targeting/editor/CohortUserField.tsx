import type { BoundProps } from "../../../ui/forms/binding";
import { CohortUser, type CohortUserProps } from "./CohortUser";

/** The audience of a form: stands in a FormField, usually named "cohort". */
export const CohortUserField = ({
  name: _name,
  status: _status,
  "aria-invalid": _isInvalid,
  "aria-required": _isRequired,
  ...props
}: CohortUserProps & Partial<BoundProps>) => <CohortUser {...props} />;
CohortUserField.bindsValue = true as const;
