import { useFormState } from "react-hook-form";
import { RouteLeaveModalWarning } from "../navigation/RouteLeaveModalWarning";

/** Asks before a page is left with what its form holds unsaved. Stands in the form. */
export const UnsavedFormQuestion = () => {
  const { isDirty, isSubmitting } = useFormState();
  return <RouteLeaveModalWarning shouldPrompt={isDirty && !isSubmitting} />;
};
