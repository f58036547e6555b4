import i18next from "i18next";
import { lazy } from "react";
import { toast } from "../notices/toasts";
import { hasUnsaved } from "../session/unsaved";

const noticeId = "late-part";
const pause = 2000;

const isServerThere = () =>
  fetch("/", { method: "HEAD", cache: "no-store" }).then(
    () => true,
    () => false,
  );

const waitForServer = async () => {
  if (await isServerThere()) return;
  toast.error(i18next.t("common:queryError.message"), { id: noticeId, duration: Infinity });
  do await new Promise((resolve) => setTimeout(resolve, pause));
  while (!(await isServerThere()));
  toast.dismiss(noticeId);
};

const bring = async <Part>(load: () => Promise<Part>): Promise<Part> => {
  try {
    return await load();
  } catch {
    await waitForServer();
    // One that a release has replaced is missing again, and the screen says so.
    return load();
  }
};

/**
 * `lazy` for a part of a screen: the screen, and what was typed in it, stays. Many browsers never ask
 * again for a module that failed to come, and a new page would lose the text: with some unsaved, the
 * part is asked for when the server is there.
 */
export const patientLazy: typeof lazy = (load) =>
  lazy(async () => {
    if (hasUnsaved()) await waitForServer();
    return bring(load);
  });

/** The same for menus and dialogs: at once, as some ask what shall become of unsaved text. */
export const patientOverlay: typeof lazy = (load) => lazy(() => bring(load));
