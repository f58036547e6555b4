import i18next from "i18next";
import { toast } from "../../core/notices/toasts";

/** For a form whose record somebody else has deleted: it can never be saved. */
export const tellGone = () => toast.error(i18next.t("forms:gone"));
