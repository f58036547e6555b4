import { Toast } from "@base-ui/react/toast";
import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { listenToToasts, type Toast as Notice } from "../../core/notices/toasts";
import { useMediaWidth } from "../hooks/useMediaWidth";
import { KitIcon } from "../icons/KitIcon";
import "./toasts.css";

const looks = {
  success: { icon: "CheckCircleSolid", className: "text-success" },
  error: { icon: "CrossCircleSolid", className: "text-error" },
  info: { icon: "InfoCircleOutline", className: "text-info" },
} as const;

// A failure takes longer to read and to act upon.
const durations: Record<Notice["type"], number> = { success: 5000, info: 5000, error: 8000 };

const Toasts = () => {
  const { t } = useTranslation("common");
  const { toasts, add, close } = Toast.useToastManager<{ type: Notice["type"] }>();

  useEffect(
    () =>
      listenToToasts((command) => {
        if ("dismissAll" in command) return close();
        if ("dismiss" in command) return close(command.dismiss);
        const { id, type, content, duration = durations[type] } = command.show;
        add({
          ...(id && { id }),
          title: content,
          timeout: Number.isFinite(duration) ? duration : 0,
          data: { type },
        });
      }),
    [add, close],
  );

  return toasts.map((toast) => {
    const { icon, className } = looks[toast.data?.type ?? "info"];
    return (
      <Toast.Root key={toast.id} toast={toast} swipeDirection={["up", "left"]} className="toast">
        <Toast.Content className="flex items-start gap-2 py-0.5 pr-1 pl-3 md:py-1.5 md:pr-1.5">
          <KitIcon name={icon} className={`mt-1.5 shrink-0 ${className}`} />
          <Toast.Title
            className="min-w-0 flex-1 py-1 font-medium wrap-break-word"
            // The library's own way to read errors out at once hides the toast itself, and with it
            // what the keyboard reaches there.
            render={<div role={toast.data?.type === "error" ? "alert" : undefined} />}
          />
          <Toast.Close className="toast__close" aria-label={t("common:buttons.close")}>
            <KitIcon name="CrossOutline" />
          </Toast.Close>
        </Toast.Content>
      </Toast.Root>
    );
  });
};

const ToastList = () => {
  // Phones have room for the newest alone; one that it hides comes back while its time lasts.
  const limit = useMediaWidth("tablet") ? 4 : 1;
  const { t } = useTranslation("common");
  return (
    <Toast.Provider limit={limit}>
      <Toast.Portal>
        <Toast.Viewport
          className="toasts"
          aria-label={t("common:toasts.label")}
          // Only a pointer that goes to a message holds it, not one under which it appears.
          onMouseEnter={(event) => event.preventBaseUIHandler()}
          onMouseMove={(event) => {
            if (!event.movementX && !event.movementY) event.preventBaseUIHandler();
          }}
        >
          <Toasts />
        </Toast.Viewport>
      </Toast.Portal>
    </Toast.Provider>
  );
};

export default ToastList;
