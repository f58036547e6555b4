import { useEffect } from "react";

const textOf = (error: unknown, name: "correlationId" | "requestId"): string | undefined => {
  const value = typeof error === "object" ? (error as Record<string, unknown> | null)?.[name] : "";
  return typeof value === "string" && value ? value : undefined;
};

const report = async (error: unknown, attributes: Record<string, string | undefined>) => {
  const { reportToMonitoring } = await import("../../core/services/monitoring");
  await reportToMonitoring(error, attributes);
};

/** Tells the monitoring of an error that a person sees, and finds the number that the API gave it. */
export const useErrorReporting = (error: unknown, errorId: string) => {
  const correlationId = textOf(error, "correlationId");
  const requestId = textOf(error, "requestId");

  useEffect(() => {
    if (!error) return;
    // What is broken may be the part that reports: then the monitoring hears of it as uncaught.
    report(error, { errorId, correlationId, requestId }).catch(() => reportError(error));
  }, [error, errorId, correlationId, requestId]);

  return { correlationId };
};
