import type { TFunction } from "i18next";
import * as z from "zod/mini";

export interface CapValues {
  quantity?: number | null | undefined;
}

/** A limit that may be left out, but not be lower than what it has already let in. */
const capSchema = (minimum: number, error: string): z.ZodMiniType<CapValues, CapValues> =>
  z.object({ quantity: z.optional(z.nullable(z.number().check(z.gte(minimum, error)))) });

export const maxGuestSchema = (t: TFunction<"gathering">, currentTicketCount: number | null) =>
  capSchema(currentTicketCount ?? 0, t("components.gatheringMaxGuestModal.minValue"));

export const maxSessionsSchema = (t: TFunction<"gathering">, minimum: number | null) =>
  capSchema(minimum ?? 0, t("components.GatheringMaxSessionsModal.formError"));
