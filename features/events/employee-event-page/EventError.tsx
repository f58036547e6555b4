/*
 * Chooses what to show when an event can't be read. Errors that isNotLoaded accepts go to
 * ScreenError; the rest go to EventFailure, which renders the notice for a missing event or leaves
 * through an effect.
 */
import type { ErrorComponentProps } from "@tanstack/react-router";
import { useEffect, useEffectEvent } from "react";
import { useTranslation } from "react-i18next";
import { hasErrorCode } from "../../../core/errors/graphqlErrors";
import { matchApiError } from "../../../core/errors/matchApiError";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { toast } from "../../../core/notices/toasts";
import { ScreenError } from "../../../frame/errors/ScreenError";
import { isNotLoaded } from "../../../frame/errors/isNotLoaded";
import { EventNotFound, type EventsPath } from "./EventNotFound";

const missing = "entity/not-found";

interface EventErrorProps extends Pick<ErrorComponentProps, "error"> {
  backTo: EventsPath;
}

const EventFailure = ({ error, backTo }: EventErrorProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "views.gatheringEventIdView" });
  const navigate = useNavigate();
  // Reads the current t, navigate and backTo without making them dependencies, so a new
  // translation function doesn't run the effect again.
  const leave = useEffectEvent(() => {
    toast.error(t("apiError"), { id: "event-error" });
    // Replacing the entry keeps the back button from returning to the failed page.
    void navigate({ to: backTo, replace: true });
  });
  useEffect(() => {
    // The missing code does nothing here because the render below answers it.
    matchApiError(error, { [missing]: () => undefined, default: () => leave() });
  }, [error]);
  return hasErrorCode(error, missing) && <EventNotFound backTo={backTo} />;
};

/**
 * An event that isn't there says so. Without a network one can try again; any other failure leads
 * back to the list of events.
 */
export const EventError = (props: EventErrorProps) =>
  isNotLoaded(props.error) ? <ScreenError error={props.error} /> : <EventFailure {...props} />;
