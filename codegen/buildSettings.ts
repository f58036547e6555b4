import { localSettings } from "../server/settings.ts";

const env: Record<string, unknown> = import.meta.env;
const hasSettings = Object.keys(env).some((key) => key.startsWith("APP_") && env[key]);

/**
 * Stands in for core/settings/published.ts where no page publishes settings. A build without any is
 * for the local preview, so what it draws has that one's.
 */
export const readPublished = (parse: (record: Record<string, unknown>) => unknown) =>
  hasSettings ? parse(env) : localSettings("");
