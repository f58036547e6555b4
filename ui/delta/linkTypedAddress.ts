import type { DeltaEngine } from "./engine";

/** The address, and the punctuation of the sentence that it ends. */
const typedAddress = /(?:^|\s)((?:https?:\/\/|www\.)\S+\.\S*[^\s.,;:!?])([.,;:!?]*)\s$/i;

/** Makes a link of the web address that a blank or a line break has just ended. */
export const linkTypedAddress = (engine: DeltaEngine) => {
  const caret = engine.getSelection()?.index;
  if (!caret) return;
  const [, address, punctuation = ""] = typedAddress.exec(engine.getText(0, caret)) ?? [];
  if (!address) return;
  // Pictures and videos have a place, but no text.
  const start = caret - 1 - punctuation.length - address.length;
  // One that stands right behind the address, or in it, moves the letters on.
  if (engine.getText(start, address.length) !== address) return;
  if (engine.getFormat(start, address.length).link) return;
  const href = /^https?:/i.test(address) ? address : `https://${address}`;
  engine.formatText(start, address.length, "link", href, "user");
};
