import type { DeltaEngine } from "./engine";

const typedAddress = /(?:^|\s)((?:https?:\/\/|www\.)[^\s]+\.[^\s]+)\s$/i;

/** Makes a link of the web address that a blank or a line break has just ended. */
export const linkTypedAddress = (engine: DeltaEngine) => {
  const caret = engine.getSelection()?.index;
  if (!caret) return;
  const address = typedAddress.exec(engine.getText(0, caret))?.[1];
  if (!address) return;
  // Pictures and videos have a place, but no text.
  const start = caret - 1 - address.length;
  // One that stands right behind the address, or in it, moves the letters on.
  if (engine.getText(start, address.length) !== address) return;
  if (engine.getFormat(start, address.length).link) return;
  const href = /^https?:/i.test(address) ? address : `https://${address}`;
  engine.formatText(start, address.length, "link", href, "user");
};
