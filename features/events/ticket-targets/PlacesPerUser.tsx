import { useId, useState } from "react";
import { useTranslation } from "react-i18next";
import { LoneNumberInput } from "../../../ui/forms/inputs/LoneNumberInput";
import { RuleMessages } from "../../targeting/criterion-inputs/RuleMessages";

interface PlacesPerUserProps {
  value: number;
  onChange: (value: number) => void;
  errorMessage?: string | undefined;
}

/** How many places one employee may take; one when nothing is said. */
export const PlacesPerUser = ({ value, onChange, errorMessage }: PlacesPerUserProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.formInputSessionTargets" });
  const id = useId();
  // An emptied field is on its way to another number, and must not fill itself meanwhile.
  const [isEmpty, setIsEmpty] = useState(false);
  return (
    <div>
      <label htmlFor={id} className="mb-1.5 block font-semibold">
        {t("values.user.inputMaxTickets.title")}
      </label>
      <LoneNumberInput
        id={id}
        value={isEmpty ? null : value}
        status={errorMessage ? "error" : undefined}
        aria-describedby={errorMessage && `${id}-error`}
        onChange={(places) => {
          setIsEmpty(places === null);
          onChange(places ?? 1);
        }}
        onBlur={() => setIsEmpty(false)}
      />
      <RuleMessages
        id={`${id}-error`}
        icon="WarningTriangleOutline"
        messages={errorMessage ? [errorMessage] : undefined}
      />
    </div>
  );
};
