import { downloadBlob } from "../../../core/files/downloadBlob";
import { restRequest } from "../../../core/rest/rest";

/** Saves the list of an allowance's grantees. */
export const exportGrantees = async ({ id, name }: { id: string; name: string }): Promise<void> => {
  const answer = await restRequest(`/v1/subvention/${encodeURIComponent(id)}/export-grantees`, {
    headers: { "admin-mode-enabled": "true" },
  });
  downloadBlob({
    blob: await answer.blob(),
    fileName: `Bénéficiaires_subvention_plenvo_${name}`,
    extension: "csv",
  });
};
