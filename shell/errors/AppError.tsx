import type { ErrorComponentProps } from "@tanstack/react-router";
import { ScreenError } from "../../frame/errors/ScreenError";

/** Takes the place of the whole application. */
export const AppError = (props: ErrorComponentProps) => (
  <div className="flex min-h-dvh flex-col">
    <ScreenError {...props} />
  </div>
);
