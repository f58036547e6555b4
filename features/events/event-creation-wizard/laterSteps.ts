/*
 * Splits the later steps of the wizard into code that is loaded on demand, and can fetch all of it
 * ahead of time.
 */
import { patientLazy } from "../../../core/timing/patientLazy";
import { whenIdle } from "../../../core/timing/whenIdle";

/**
 * Used both for rendering and for loading ahead; a module that was already imported is not fetched
 * again.
 */
const loadAccess = () => import("../event-access-form/GatheringAccessForm");
const loadSessions = () => import("../creation-wizard-sessions-step/GatheringSessionsForm");
const loadCommunication = () => import("./GatheringCommunicationForm");

/**
 * The form is a named export, so it is handed on as `default`.
 */
export const GatheringAccessForm = patientLazy(() =>
  loadAccess().then((module) => ({ default: module.GatheringAccessForm })),
);
export const GatheringSessionsForm = patientLazy(() =>
  loadSessions().then((module) => ({ default: module.GatheringSessionsForm })),
);
export const GatheringCommunicationForm = patientLazy(() =>
  loadCommunication().then((module) => ({ default: module.GatheringCommunicationForm })),
);

/** While the first step is being filled in, so that no other one has to wait. */
export const loadLaterSteps = async () => {
  // Lets the first step finish its own work before anything is fetched.
  await whenIdle();
  // `allSettled` does not reject, so one failed download neither stops the others nor leaves an
  // unhandled rejection with the caller.
  await Promise.allSettled([loadAccess(), loadSessions(), loadCommunication()]);
};
