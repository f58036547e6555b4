import i18next from "i18next";
import { openInNewTab } from "../../core/links/openInNewTab";
import { toast } from "../../core/notices/toasts";

/** Opens a stored file in a new tab, and says so when its address can't be opened. */
export const openFile = ({ url }: { url?: string | null }) => {
  if (!openInNewTab(url)) toast.error(i18next.t("errors:default"));
};
