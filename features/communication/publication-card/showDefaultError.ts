import i18next from "i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";

/** The same words for every failure of an action on a post. */
export const showDefaultError = (error: unknown) =>
  matchApiError(error, { default: () => toast.error(i18next.t("errors:default")) });
