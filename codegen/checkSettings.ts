import * as z from "zod/mini";
import { linksSchema } from "../core/settings/linkSettings.ts";
import { checkPublished } from "../core/settings/published.ts";
import { settingsSchema } from "../core/settings/settings.ts";

const schema = z.extend(settingsSchema, {
  ...linksSchema.shape,
  // The phone app reads these in the published copy.
  APP_DEPRECATED_VERSIONS: z.optional(z.string()),
  APP_SUNSET_VERSIONS: z.optional(z.string()),
});

/** Finds at once what would stop the start one after the other. */
export const checkSettings = (record: Record<string, unknown>) =>
  checkPublished(record, (present) => schema.safeParse(present));

/** Names that are no setting's, such as mistyped ones. */
export const unknownSettings = (record: Record<string, unknown>) =>
  Object.keys(record).filter((key) => !(key in schema.shape));
