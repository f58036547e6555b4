import type { ExportFormValues } from "./exportFormSchema";
import { exportTypes, type ExportType } from "./exportTypes";

/** The request for an export. What the form still holds of another kind is left out, but for `aggregate`. */
export const exportPath = (
  companyId: string,
  exportType: ExportType,
  { year, simplified }: Omit<ExportFormValues, "exportType">,
): string => {
  const { needsYear, path } = exportTypes[exportType];
  const query = new URLSearchParams({
    ...(needsYear && { start: `${year}-01-01`, end: `${year}-12-31` }),
    ...(simplified !== undefined && { aggregate: String(simplified) }),
  }).toString();
  return `/export/async/companies/${companyId}/${path}${query && `?${query}`}`;
};
