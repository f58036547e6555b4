import { useNavigate, type ErrorComponentProps } from "@tanstack/react-router";
import { useEffect } from "react";
import { useTranslation } from "react-i18next";
import { graphqlErrorsOf } from "../../../core/errors/graphqlErrors";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { NotFoundState } from "../../../shell/not-found/NotFoundState";

const missing = "entity/not-found";

interface EventErrorProps extends Pick<ErrorComponentProps, "error"> {
  backTo: "/admin/gathering/dashboard" | "/gathering/dashboard";
}

/** An event that isn't there says so; any other failure leads back to the list of events. */
export const EventError = ({ error, backTo }: EventErrorProps) => {
  const { t } = useTranslation("errors");
  const navigate = useNavigate();
  useEffect(() => {
    matchApiError(error, {
      [missing]: () => undefined,
      default: () => {
        toast.error(t("default"), { id: "event-error" });
        void navigate({ to: backTo, replace: true });
      },
    });
  }, [error, backTo, navigate, t]);
  const isMissing = graphqlErrorsOf(error).some(({ extensions }) => extensions?.code === missing);
  return (
    isMissing && (
      <div className="m-auto px-6 py-12">
        <NotFoundState />
      </div>
    )
  );
};
