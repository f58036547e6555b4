/*
 * Builds the check of a comment. Trimming comes first, so spaces alone fail the minimum of 1 and
 * outer spaces don't count towards the maximum.
 */
import * as z from "zod/mini";
import { maxNpsCommentLength } from "./campaignVotes";

export const campaignNpsCommentSchema = (texts: { minChar: string; maxChar: string }) =>
  z.object({
    comment: z
      .string()
      .check(
        z.trim(),
        z.minLength(1, texts.minChar),
        z.maxLength(maxNpsCommentLength, texts.maxChar),
      ),
  });
