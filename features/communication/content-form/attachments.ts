/*
 * Holds the rules for attachments in a form: how large they may be, and how stored files become
 * the upload items that the form works with.
 */
import * as z from "zod/mini";
import { presentEdges } from "../../../core/graphql/presentItems";
import type { UploadItem } from "../../../ui/uploads/useUploadList";

/** In bytes. */
export const largestAttachment = 5 * 1024 * 1024;

export const attachmentsSchema = (tooLarge: string) => {
  // The limit itself still passes: 5242880 bytes are accepted, 5242881 give the tooLarge message.
  const attachment = z
    .custom<UploadItem>()
    .check(z.refine(({ size }) => size <= largestAttachment, tooLarge));
  // Null, undefined and an empty list all pass, so attachments are never required.
  return z.optional(z.nullable(z.array(attachment)));
};

export type Attachments = readonly UploadItem[] | null | undefined;

interface StoredFile {
  id: string;
  url: string;
  mimetype: string;
  originalName: string | null;
  size: number;
}

/** Stored attachments as the form holds them. */
export const toUploadItems = (files: {
  edges: readonly ({ node: StoredFile } | null)[];
}): UploadItem[] =>
  presentEdges(files).map(({ node }) => ({
    id: node.id,
    src: node.url,
    mimeType: node.mimetype,
    name: node.originalName ?? "",
    size: node.size,
    status: "SUCCESS",
  }));
