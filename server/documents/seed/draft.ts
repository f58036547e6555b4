import type { Paper } from "./drawPaper";
import type { Row } from "./officeFiles";

export interface DocumentDraft {
  /** With the ending of its file. */
  name: string;
  daysAgo: number;
  description?: string;
  /** Where other data name the document. */
  id?: string;
  /** For a PDF. */
  paper?: Omit<Paper, "from">;
  /** For a letter to fill in. */
  letter?: string[];
  /** For a spreadsheet. */
  rows?: Row[];
}

export interface FolderDraft {
  name: string;
  daysAgo: number;
  folders?: FolderDraft[];
  documents?: DocumentDraft[];
}
