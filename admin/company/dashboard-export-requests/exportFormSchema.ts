import * as z from "zod/mini";
import { exportTypeNames, exportTypes, type ExportType } from "./exportTypes";

export interface ExportFormValues {
  exportType: ExportType | null;
  year?: string | null | undefined;
  simplified?: boolean | undefined;
}

interface ExportFormErrors {
  exportType: string;
  yearRequired: string;
}

export const exportFormSchema = (errors: ExportFormErrors) =>
  z
    .object({
      exportType: z
        .nullable(z.enum(exportTypeNames))
        .check(z.refine((type) => type !== null, errors.exportType)),
      year: z.nullish(z.string()),
      simplified: z.optional(z.boolean()),
    })
    .check(
      z.refine(
        ({ exportType, year }) => !exportType || !exportTypes[exportType].needsYear || year,
        {
          path: ["year"],
          message: errors.yearRequired,
        },
      ),
    );
