import { useNavigate } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { cn } from "../../ui/cn";

interface AdminModeToggleProps {
  className?: string;
  value: "user" | "admin";
}

/** Leads from the employees' screens to the administrators' and back; the path then sets the mode. */
export const AdminModeToggle = ({ className, value }: AdminModeToggleProps) => {
  const { t } = useTranslation("core");
  const navigate = useNavigate();
  const isAdmin = value === "admin";
  return (
    <button
      type="button"
      aria-pressed={isAdmin}
      onClick={() => void navigate({ to: isAdmin ? "/home" : "/admin/dashboard" })}
      className={cn(
        "flex min-h-11 items-center justify-between gap-3 rounded-md px-3 text-left font-semibold",
        className,
      )}
    >
      {t("components.adminModeToggle.label")}
      <span
        className={cn(
          "flex h-6 w-10 shrink-0 items-center rounded-full p-0.5 ring-1 ring-white/60 transition-colors forced-colors:bg-[CanvasText]",
          isAdmin ? "bg-primary-dark" : "bg-neutral-medium",
        )}
      >
        <span
          className={cn(
            "size-5 rounded-full bg-white shadow-sm transition-transform forced-colors:bg-[Canvas]",
            isAdmin && "translate-x-4",
          )}
        />
      </span>
    </button>
  );
};
