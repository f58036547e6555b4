import { useFormState } from "react-hook-form";
import { RouteLeaveModalWarning } from "../navigation/RouteLeaveModalWarning";

interface UnsavedFormQuestionProps {
  /** What is typed during a slow save would be lost too; a form that leads on itself must not ask. */
  staysAfterSaving?: boolean;
}

/** Asks before a page is left with what its form holds unsaved. Stands in the form. */
export const UnsavedFormQuestion = ({ staysAfterSaving = false }: UnsavedFormQuestionProps) => {
  const { isDirty, isSubmitting } = useFormState();
  return <RouteLeaveModalWarning shouldPrompt={isDirty && (staysAfterSaving || !isSubmitting)} />;
};
