import { useEffect, useEffectEvent, useState } from "react";
import { useTranslation } from "react-i18next";
import { nextTask } from "../../../core/timing/nextTask";
import { toast } from "../../../core/notices/toasts";
import { restRequest } from "../../../core/rest/rest";

type PartnerAddress =
  | { status: "waiting" | "failed"; address?: undefined }
  | { status: "known"; address: string };

/** Asks once where the viewer enters the partner's shop. */
export const usePartnerAddress = (): PartnerAddress => {
  const { t } = useTranslation();
  const [state, setState] = useState<PartnerAddress>({ status: "waiting" });
  const fail = useEffectEvent(() => {
    setState({ status: "failed" });
    toast.error(t("FranceBilletCard.errors.default"));
  });
  useEffect(() => {
    const request = new AbortController();
    // After the page is drawn.
    nextTask()
      .then(() => restRequest("/v1/france-billet/redirect", { signal: request.signal }))
      .then((response) => response.text())
      .then((address) => setState({ status: "known", address }))
      .catch(() => {
        if (!request.signal.aborted) fail();
      });
    return () => request.abort();
  }, []);
  return state;
};
