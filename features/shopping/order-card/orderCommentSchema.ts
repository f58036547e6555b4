/*
 * Accepts a note of 1 to 200 characters, counted after trimming.
 */
import i18next from "i18next";
import * as z from "zod/mini";

export const orderCommentMaxLength = 200;

/**
 * Returns a function, so the message is translated when a check fails and not when the module
 * loads.
 */
const text = (rule: string, count?: number) => () =>
  i18next.t(`orders-v2:components.OrderCartComment.errors.${rule}`, { count });

export const orderCommentSchema = z.object({
  comment: z
    .string()
    .check(
      z.trim(),
      z.minLength(1, { error: text("minLength") }),
      z.maxLength(orderCommentMaxLength, { error: text("characterLimit", orderCommentMaxLength) }),
    ),
});
