/*
 * Produces an export, stores it among the uploads and lets the person who asked for it know by
 * mail and by notification. The steps run strictly in this order, because the mail needs the path
 * of the stored file.
 */
import { randomUUID } from "node:crypto";
import type { Context } from "../context";
import { notify } from "../notifications/notify";
import type { CompanyRecord, UserRecord } from "../people/records";
import type { ExportKind } from "./exportKinds";
import type { ExportPeriod } from "./period";

/**
 * Keyed by the possible endings, so a new kind of file does not compile until its type is given
 * here.
 */
const mimetypes: Record<ExportKind["ending"], string> = {
  xlsx: "application/vnd.openxmlformats-officedocument.spreadsheetml.sheet",
  zip: "application/zip",
};

/** Writes the file, and mails its reader where it is. */
export const mailExport = async (
  context: Context,
  viewer: UserRecord,
  company: CompanyRecord,
  { name, ending, fileType, write }: ExportKind,
  period: ExportPeriod,
): Promise<void> => {
  // If writing fails, the error leaves from here: no file is kept and no mail or notification goes
  // out.
  const bytes = new Uint8Array(await write(context, company, period));
  // Slashes in the company's name become spaces, so that "A/B" cannot read as a folder in the file
  // name.
  const file = context.uploads.keep(
    {
      id: randomUUID(),
      originalName: `${name} ${company.name.replace(/[/\\]/g, " ")}.${ending}`,
      mimetype: mimetypes[ending],
      type: fileType,
      createdAt: context.now().toISOString(),
      companyId: company.id,
      userId: viewer.id,
    },
    bytes,
  );
  context.outbox.send({
    to: viewer.email,
    subject: `Votre export : ${name}`,
    text: `Bonjour ${viewer.firstName}, le fichier que vous avez demandé est prêt.`,
    link: { path: file.path, label: "Télécharger le fichier" },
  });
  notify(context, viewer.id, { type: "EXPORT_SUCCESS", authorId: company.id });
};
