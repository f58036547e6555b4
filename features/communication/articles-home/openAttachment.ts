import i18next from "i18next";
import { resolveFile } from "../../../core/files/resolveFile";
import { openFoundPage } from "../../../core/links/openFoundPage";
import { openInNewTab } from "../../../core/links/openInNewTab";
import { safeUrl } from "../../../core/links/safeUrl";
import { saveFile } from "../../../core/links/saveFile";
import { toast } from "../../../core/notices/toasts";
import { RestError } from "../../../core/rest/rest";
import type { ArticleAttachmentCardFragment } from "./ArticlesHome.generated";

/** What browsers show in a tab. For a file that they save, the tab would stay empty. */
const isShown = (mimetype: string) => /^(image|video)\/(?!svg)|\/pdf$/.test(mimetype);

type Attachment = Pick<ArticleAttachmentCardFragment, "id" | "mimetype" | "url">;

/** Storage on another origin may not let pages look: then the tab tells. */
const isMissing = (address: string) =>
  fetch(address, { method: "HEAD" }).then(
    ({ status }) => status === 404 || status === 410,
    () => false,
  );

/** Where it can be saved from. The server may know that of documents alone: then its own address. */
const findSaved = async ({ id, url }: Attachment): Promise<string> => {
  try {
    return await resolveFile(id);
  } catch (error) {
    const address = error instanceof RestError && safeUrl(url);
    if (!address || (await isMissing(address))) throw error;
    return address;
  }
};

/**
 * Opens an attachment. It may have been deleted since the page was read, and what the server says of a
 * missing file would fill the tab: so it is looked for first.
 */
export const openAttachment = async (attachment: Attachment) => {
  try {
    if (!isShown(attachment.mimetype)) return void saveFile(await findSaved(attachment));
    const blocked = await openFoundPage("AttachmentWindow", async () => {
      const savedFrom = await findSaved(attachment);
      return safeUrl(attachment.url) ?? savedFrom;
    });
    // The browser may allow a tab now that it didn't allow at once.
    if (blocked) openInNewTab(blocked);
  } catch (error) {
    const isGone = error instanceof RestError;
    toast.error(
      i18next.t(isGone ? "errors:companyDrive.request.download.notFound" : "errors:default"),
    );
  }
  return undefined;
};
