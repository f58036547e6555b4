import { useEffect } from "react";
import { sessionRecording } from "../../core/services/sessionRecording";
import { usePollUntil } from "../../core/timing/usePollUntil";
import type { Viewer } from "../../frame/session/routerContext";

const Recording = ({ viewer }: { viewer: Viewer }) => {
  const isReady = usePollUntil(sessionRecording.isReady);
  useEffect(() => sessionRecording.initialise(), []);
  useEffect(() => {
    if (!isReady) return;
    const { id, email, firstName, lastName, company } = viewer;
    sessionRecording.identify(id, {
      email,
      firstName,
      lastName,
      user_type: company?.viewerIsAdmin ? "admin" : "user",
      ...(company && { company_id: company.id, company_name: company.displayName }),
    });
  }, [isReady, viewer]);
  return null;
};

export const SessionRecording = ({ viewer }: { viewer: Viewer }) =>
  sessionRecording.isAvailable ? <Recording viewer={viewer} /> : null;
