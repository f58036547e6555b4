import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Tooltip } from "../controls/Tooltip";
import { KitIcon } from "../icons/KitIcon";

interface PasswordRevealProps {
  revealed: boolean;
  onToggle: () => void;
  size: number;
  /** In place of the eye. */
  children?: ReactNode;
}

export const PasswordReveal = ({ revealed, onToggle, size, children }: PasswordRevealProps) => {
  // The field is usable before its texts are there.
  const { t } = useTranslation("forms", { useSuspense: false });
  const label = t(revealed ? "password.hide" : "password.show");
  return (
    <Tooltip id="password" placement="top" label={label} className="-mr-1.5 shrink-0">
      <button
        type="button"
        className="input-button mr-0"
        {...(!children && { "aria-label": label })}
        // The focus stays in the field, so the phone's keyboard stays open.
        onMouseDown={(event) => event.preventDefault()}
        onClick={(event) => {
          event.stopPropagation();
          onToggle();
        }}
      >
        {children ?? <KitIcon name={revealed ? "EyeOffOutline" : "EyeOnOutline"} size={size} />}
      </button>
    </Tooltip>
  );
};
