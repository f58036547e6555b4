import { PdfPage } from "../files/pdf";
import type { Uploads } from "../files/uploads";
import type { UserRecord } from "../people/records";

interface Scan {
  id: string;
  name: string;
  type: "BENEFICIARY_PROOF" | "PROOF_FILE";
  createdAt: string;
  lines: string[];
}

/** A paper that a person has handed in, as a file of one page. Gives the file's id. */
export const keepScan = (
  uploads: Uploads,
  { id: userId, companyId }: UserRecord,
  { id, name, type, createdAt, lines }: Scan,
): string => {
  const page = new PdfPage().text(48, 70, name, { size: 22, bold: true });
  for (const [i, line] of lines.entries()) page.text(48, 120 + i * 24, line);
  const file = {
    id,
    originalName: `${name}.pdf`,
    mimetype: "application/pdf",
    type,
    createdAt,
    companyId,
    userId,
  };
  return uploads.keep(file, page.toBytes(name)).id;
};
