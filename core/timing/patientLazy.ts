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
  // Many browsers never ask again for a module that failed to come. Then only a new page helps, which
  // would cost what was typed.
  if (hasUnsaved()) await waitForServer();
  try {
    return await load();
  } catch {
    await waitForServer();
    // One that a release has replaced is missing again, and the screen says so.
    return load();
  }
};

/**
 * `lazy` for a part of a screen. Where the network keeps it away it comes as soon as it can: the
 * screen, and what was typed in it, stays.
 */
export const patientLazy: typeof lazy = (load) => lazy(() => bring(load));
