import i18next from "i18next";
import { leaveForGood } from "../links/leaveForGood";
import { toast } from "../notices/toasts";
import { isMobileNative } from "../platform/isMobileNative";
import { askViewer } from "./askViewer";
import { forgetPerson } from "./forgetPerson";
import { hasUnsaved } from "./unsaved";

/** Nothing was sent: the session isn't that of the person whose page this is. The page says so itself. */
export class PersonGoneError extends Error {
  override name = "PersonGoneError";
}

const noticeId = "session";
const tell = (text: string) => toast.error(text, { id: noticeId, duration: Infinity });

// Whose page this is.
let person: string | undefined;

/** Whether somebody's pages show, and not those where people sign in. */
export const isPersonsPage = () =>
  person !== undefined && !/^\/(auth|sso)\//.test(window.location.pathname);

/** Takes note of who an answer was for. Somebody else gets a page of their own: nothing may mix the two. */
export const meetPerson = (id: string) => {
  if (id === person) return;
  if (!isPersonsPage()) {
    person = id;
    return;
  }
  void forgetPerson();
  leaveForGood(window.location.pathname + window.location.search, { atOnce: true });
};

// A screen's questions are refused one by one, and each load would begin anew.
let isLeaving = false;

/** Unsaved work keeps the page, which then says why nothing goes on. */
const leaveFor = (page: string, reason: string) => {
  if (hasUnsaved()) tell(reason);
  else if (!isLeaving) {
    isLeaving = true;
    leaveForGood(page);
  }
};

/**
 * The session has ended by itself: as little stays behind as after signing out. Unsaved work stays,
 * for the same person to sign in again beside it.
 */
export const endSession = () => {
  if (!hasUnsaved()) void forgetPerson();
  // The phone app has no other tab to sign in.
  leaveFor(
    "/auth/login",
    i18next.t(isMobileNative() ? "common:session.endedInApp" : "common:session.ended"),
  );
  toast.explainErrors();
};

/** The platform is closed for a while: unsaved work waits here for its return. */
export const followMaintenance = () => {
  leaveFor("/maintenance", i18next.t("common:session.maintenance"));
  toast.explainErrors();
};

/**
 * Asks whose session it is, as another tab may have changed that. Throws unless it is still that of
 * the person whose page this is.
 */
export const confirmPerson = async () => {
  if (!isPersonsPage()) return undefined;
  const viewer = await askViewer();
  // Without a clear answer, the API says itself what is wrong.
  if (viewer === undefined) return undefined;
  if (viewer) meetPerson(viewer.id);
  else endSession();
  if (viewer?.id !== person) throw new PersonGoneError("Somebody else's session");
  toast.dismiss(noticeId);
  return viewer;
};

const leaveClosedPages = async () => {
  const viewer = await confirmPerson();
  const { pathname } = window.location;
  const isAdmin = viewer?.companyMembership?.roles?.some(({ permissions }) =>
    permissions?.includes("backOffice_read_company"),
  );
  if (viewer?.company?.viewerIsSuspended) {
    if (!pathname.startsWith("/suspended"))
      leaveFor("/suspended/orders", i18next.t("common:session.suspended"));
  } else if (viewer?.company && !isAdmin && pathname.startsWith("/admin"))
    leaveFor("/home", i18next.t("common:session.noAdmin"));
};

/** After a refusal: leaves the pages that are closed to the person by now, if that is why. */
export const followRefusal = () =>
  leaveClosedPages().catch((error: unknown) => console.warn("Staying after a refusal:", error));
