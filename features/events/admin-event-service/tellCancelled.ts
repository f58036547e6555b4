import i18next from "i18next";
import { toast } from "../../../core/notices/toasts";

const text = "gathering:components.gatheringCartCta.apiErrors.cannotRegisterToCancelledEvent";

/** For a form about an event that somebody else has cancelled: trying again is of no use. */
export const tellCancelled = () => toast.error(i18next.t(text));
