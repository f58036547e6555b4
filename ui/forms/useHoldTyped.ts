import type { FieldValues } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { useIsHere } from "../../core/navigation/useIsHere";
import { toast } from "../../core/notices/toasts";
import { holdValues } from "./holdValues";
import type { SchemaForm } from "./useSchemaForm";

/** Called once all is saved. Tells whether more was typed meanwhile: then the form must stay. */
export type KeepTyped = () => boolean;

const noticeId = "typed-meanwhile";

/** For the form of a stored thing that leads on once it is saved. Called when saving begins. */
export const useHoldTyped = <Input extends FieldValues, Context, Output>(
  form: SchemaForm<Input, Context, Output>,
) => {
  const { t } = useTranslation("forms", { useSuspense: false });
  const isHere = useIsHere();
  return (): KeepTyped => {
    // It is being saved now.
    toast.dismiss(noticeId);
    const takeSaved = holdValues(form);
    return () => {
      const hasTyped = takeSaved();
      if (hasTyped && isHere()) toast.info(t("typedMeanwhile"), { id: noticeId });
      return hasTyped;
    };
  };
};
