import { useNavigate } from "../../../core/navigation/useNavigate";
import { toast } from "../../../core/notices/toasts";

/** What follows on every import: a word, and the history that shows what comes of it. */
export const useImportCompleted = (message: string) => {
  const navigate = useNavigate();
  return () => {
    toast.success(message);
    return navigate({ to: "/admin/dashboard/import", ignoreBlocker: true });
  };
};
