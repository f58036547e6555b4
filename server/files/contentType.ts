/** What a file may be: by the end of its name, the types that browsers report for it, and its first bytes. */
interface Kind {
  extensions: string[];
  mimetypes: string[];
  isContent: (bytes: Uint8Array) => boolean;
  /** Safe to show in a page of our own origin. */
  inline?: boolean;
}

const textAt = (bytes: Uint8Array, start: number, end: number) =>
  String.fromCharCode(...bytes.subarray(start, end));

const startsWith =
  (...starts: string[]) =>
  (bytes: Uint8Array) =>
    starts.some((start) => textAt(bytes, 0, start.length) === start);

const zip = startsWith("PK\x03\x04", "PK\x05\x06");
const oldOffice = startsWith("\xD0\xCF\x11\xE0");
const oldOfficeOrRichText = startsWith("\xD0\xCF\x11\xE0", "{\\rtf");
/** With a password, Office wraps its new formats in the container of the old ones. */
const newOffice = (bytes: Uint8Array) =>
  zip(bytes) ||
  (oldOffice(bytes) && new TextDecoder("utf-16le").decode(bytes).includes("EncryptedPackage"));
const plainText = (bytes: Uint8Array) => !bytes.subarray(0, 4096).includes(0);

const markedUtf16 = startsWith("\xFF\xFE", "\xFE\xFF");

const mediaContainer = (bytes: Uint8Array) => textAt(bytes, 4, 8) === "ftyp";

const office = "application/vnd.openxmlformats-officedocument";
const opened = "application/vnd.oasis.opendocument";

const kinds: Kind[] = [
  {
    extensions: ["png"],
    mimetypes: ["image/png"],
    isContent: startsWith("\x89PNG\r\n\x1A\n"),
    inline: true,
  },
  {
    extensions: ["jpg", "jpeg"],
    mimetypes: ["image/jpeg", "image/jpg"],
    isContent: startsWith("\xFF\xD8\xFF"),
    inline: true,
  },
  {
    extensions: ["gif"],
    mimetypes: ["image/gif"],
    isContent: startsWith("GIF87a", "GIF89a"),
    inline: true,
  },
  {
    extensions: ["webp"],
    mimetypes: ["image/webp"],
    isContent: (bytes) => textAt(bytes, 0, 4) === "RIFF" && textAt(bytes, 8, 12) === "WEBP",
    inline: true,
  },
  { extensions: ["heic"], mimetypes: ["image/heic"], isContent: mediaContainer, inline: true },
  { extensions: ["heif"], mimetypes: ["image/heif"], isContent: mediaContainer, inline: true },
  { extensions: ["avif"], mimetypes: ["image/avif"], isContent: mediaContainer, inline: true },
  {
    extensions: ["svg"],
    mimetypes: ["image/svg+xml"],
    isContent: (bytes) => plainText(bytes) && /<svg[\s>]/i.test(textAt(bytes, 0, 4096)),
  },
  {
    extensions: ["pdf"],
    mimetypes: ["application/pdf"],
    isContent: startsWith("%PDF-"),
    inline: true,
  },
  { extensions: ["mp4"], mimetypes: ["video/mp4"], isContent: mediaContainer, inline: true },
  { extensions: ["mov"], mimetypes: ["video/quicktime"], isContent: mediaContainer, inline: true },
  { extensions: ["doc"], mimetypes: ["application/msword"], isContent: oldOfficeOrRichText },
  { extensions: ["xls"], mimetypes: ["application/vnd.ms-excel"], isContent: oldOffice },
  { extensions: ["ppt"], mimetypes: ["application/vnd.ms-powerpoint"], isContent: oldOffice },
  {
    extensions: ["docx"],
    mimetypes: [`${office}.wordprocessingml.document`],
    isContent: newOffice,
  },
  { extensions: ["xlsx"], mimetypes: [`${office}.spreadsheetml.sheet`], isContent: newOffice },
  {
    extensions: ["pptx"],
    mimetypes: [`${office}.presentationml.presentation`],
    isContent: newOffice,
  },
  { extensions: ["odt"], mimetypes: [`${opened}.text`], isContent: zip },
  { extensions: ["ods"], mimetypes: [`${opened}.spreadsheet`], isContent: zip },
  { extensions: ["odp"], mimetypes: [`${opened}.presentation`], isContent: zip },
  {
    extensions: ["zip"],
    mimetypes: ["application/zip", "application/x-zip-compressed"],
    isContent: zip,
  },
  {
    extensions: ["csv"],
    // Windows takes the type from the program that opens the file.
    mimetypes: ["text/csv", "application/vnd.ms-excel", "text/plain"],
    isContent: (bytes) => plainText(bytes) || markedUtf16(bytes),
  },
  { extensions: ["txt"], mimetypes: ["text/plain"], isContent: plainText },
];

const kindOf = (fileName: string): Kind | undefined => {
  const extension = /\.([^.]+)$/.exec(fileName)?.[1]?.toLowerCase();
  return kinds.find(({ extensions }) => extension !== undefined && extensions.includes(extension));
};

/** The type under which a file is kept; undefined when its name and its reported type don't fit. */
export const acceptedType = (fileName: string, reported: string): string | undefined => {
  const kind = kindOf(fileName);
  const isKnown = kind && (reported === "" || kind.mimetypes.includes(reported.toLowerCase()));
  return isKnown ? kind.mimetypes[0] : undefined;
};

export const isContentOf = (fileName: string, bytes: Uint8Array): boolean =>
  kindOf(fileName)?.isContent(bytes) ?? false;

/** Anything that could run a script in our own origin is only ever downloaded. */
export const mayShowInline = (mimetype: string): boolean =>
  kinds.some((kind) => kind.inline && kind.mimetypes.includes(mimetype));
