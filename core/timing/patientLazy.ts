import i18next from "i18next";
import { lazy } from "react";
import { toast } from "../notices/toasts";

const noticeId = "late-part";
const pause = 2000;

const isServerThere = () =>
  fetch("/", { method: "HEAD", cache: "no-store" }).then(
    () => true,
    () => false,
  );

const bring = async <Part>(load: () => Promise<Part>): Promise<Part> => {
  try {
    return await load();
  } catch {
    if (!(await isServerThere())) {
      toast.error(i18next.t("common:queryError.message"), { id: noticeId, duration: Infinity });
      do await new Promise((resolve) => setTimeout(resolve, pause));
      while (!(await isServerThere()));
      toast.dismiss(noticeId);
    }
    // One that a release has replaced is missing again, and the screen says so.
    return load();
  }
};

/**
 * `lazy` for a part of a screen. Where the network keeps it away it comes as soon as it can: the
 * screen, and what was typed in it, stays.
 */
export const patientLazy: typeof lazy = (load) => lazy(() => bring(load));
