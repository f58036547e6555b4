import * as z from "zod/mini";

export interface ImportFileStepValues {
  file: File | null;
  /** How many people were found in it; 0 when it can't be read. */
  rowsNumber: number | null;
  /** What has to be changed in it first. */
  refusal?: "linesAbove" | "oldWorkbook";
}

export const importFileStepSchema = (texts: { required: string; noDataToImport: string }) =>
  z.object({
    file: z.instanceof(File, { error: texts.required }),
    rowsNumber: z.int({ error: texts.noDataToImport }).check(z.gte(1, texts.noDataToImport)),
  });
