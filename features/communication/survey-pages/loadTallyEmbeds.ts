import { loadScript } from "../../../core/services/loadScript";
import { links } from "../../../core/settings/links";

const page = window as Window & { Tally?: { loadEmbeds: () => void } };

/** Settles when the script has run, and also when it can't be had. */
let script: Promise<unknown> | undefined;

const requestScript = (address: string) =>
  new Promise((settle) => {
    const element = loadScript(address);
    element.addEventListener("load", settle);
    element.addEventListener("error", settle);
  });

/** Shows the forms that wait on the page; without the service's script they load by themselves. */
export const loadTallyEmbeds = async (): Promise<void> => {
  if (!page.Tally && links.APP_TALLY_SCRIPT_URL)
    await (script ??= requestScript(links.APP_TALLY_SCRIPT_URL));
  if (page.Tally) return page.Tally.loadEmbeds();
  for (const frame of document.querySelectorAll<HTMLIFrameElement>(
    "iframe[data-tally-src]:not([src])",
  ))
    frame.src = frame.dataset.tallySrc ?? "";
};
