import type { InputHeader } from "../../../core/imports/inputHeaders";
import { restRequest } from "../../../core/rest/rest";
import type { ImportMapping } from "../import-fields/importMapping";
import type { UserImportKind } from "../import-fields/userImportKind";

export interface ImportedUsers {
  file: File;
  mapping: ImportMapping;
  inputHeaders: readonly InputHeader[];
  uidField: string;
}

/** Hands a file of people over to the server, which goes through it afterwards. */
export const uploadUsersImport = async (
  companyId: string,
  kind: UserImportKind,
  { file, mapping, inputHeaders, uidField }: ImportedUsers,
): Promise<void> => {
  const form = new FormData();
  form.append("file", file, file.name);
  form.append("mapping", JSON.stringify(mapping));
  form.append("headers", JSON.stringify(inputHeaders));
  form.append("uidField", uidField);
  await restRequest(`/import/company/${encodeURIComponent(companyId)}/users-${kind}`, {
    method: "POST",
    form,
  });
};
