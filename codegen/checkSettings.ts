import * as z from "zod/mini";
import { linksSchema } from "../core/settings/linkSettings";
import { checkPublished } from "../core/settings/published";
import { settingsSchema } from "../core/settings/settings";

const schema = z.extend(settingsSchema, linksSchema.shape);

/** Finds at once what would stop the start one after the other. */
export const checkSettings = (record: Record<string, unknown>) =>
  checkPublished(record, (present) => schema.safeParse(present));
