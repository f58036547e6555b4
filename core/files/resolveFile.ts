import { safeUrl } from "../links/safeUrl";
import { restRequest } from "../rest/rest";

/** Where a file can be saved from now. Only an address that may be opened counts. */
export const resolveFile = async (
  fileId: string,
  options: { signal?: AbortSignal } = {},
): Promise<string> => {
  const path = `/file/${encodeURIComponent(fileId)}/resolve`;
  const answer = (await (await restRequest(path, options)).json()) as { url?: string } | null;
  const url = safeUrl(answer?.url);
  if (!url) throw new Error("The file has no address");
  return url;
};
