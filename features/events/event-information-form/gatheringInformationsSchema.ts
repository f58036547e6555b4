import type { TFunction } from "i18next";
import * as z from "zod/mini";
import type { DeltaDocument } from "../../../ui/delta/delta";
import type { PictureValue } from "../../../ui/uploads/PictureSelect";
import type { UploadItem } from "../../../ui/uploads/useUploadList";
import type { GatheringInformationsValues } from "../admin-event-service/gatheringEditFormValues";

const maxNameLength = 50;
export const maxAttachments = 5;
export const maxAttachmentSize = 5 * 1024 * 1024;

/** The form as it stands, before it is complete. */
export interface GatheringInformationsDraft {
  name: string;
  description: DeltaDocument | null;
  attachments?: UploadItem[] | null;
  cover: PictureValue | null;
  maxTicketCount?: number | null;
  needContactInformation?: boolean | null;
}

/** Lines and blanks alone say nothing; a picture does. */
const isWritten = (value: DeltaDocument | null | undefined): value is DeltaDocument =>
  Boolean(value?.ops.some(({ insert }) => (typeof insert === "string" ? insert.trim() : insert)));

export const gatheringInformationsSchema = (
  t: TFunction<"gathering", "forms.gatheringInformations">,
): z.ZodMiniType<GatheringInformationsValues, GatheringInformationsDraft> => {
  const required = t("fields.name.errors.required");
  return z.object({
    name: z
      .string(required)
      .check(
        z.trim(),
        z.minLength(1, required),
        z.maxLength(maxNameLength, t("fields.name.errors.maxLength", { max: maxNameLength })),
      ),
    description: z.custom<DeltaDocument, DeltaDocument | null>(
      isWritten,
      t("fields.description.errors.required"),
    ),
    attachments: z.optional(
      z.nullable(
        z.array(z.custom<UploadItem>()).check(
          z.maxLength(
            maxAttachments,
            t("fields.attachments.errors.maximumFiles", { count: maxAttachments }),
          ),
          z.refine(
            (files) => files.every(({ size }) => size <= maxAttachmentSize),
            t("fields.attachments.errors.maxSizeError"),
          ),
        ),
      ),
    ),
    cover: z.custom<PictureValue, PictureValue | null>(Boolean, t("fields.cover.errors.required")),
    maxTicketCount: z.optional(
      z.nullable(z.number().check(z.positive(t("fields.maxTicketCount.errors.positive")))),
    ),
    needContactInformation: z.optional(z.nullable(z.boolean())),
  });
};
