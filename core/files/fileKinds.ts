interface Kind {
  extensions: string[];
  types: string[];
  /** How the file's bytes begin, read as one character each. */
  start: RegExp;
}

const office = "application/vnd.openxmlformats-officedocument";
const zip = /^PK/;
const oldOffice = /^\xD0\xCF/;
const oldOfficeOrRichText = /^(\xD0\xCF|\{\\rtf)/;

const kinds: Kind[] = [
  { extensions: ["png"], types: ["image/png"], start: /^\x89PNG/ },
  { extensions: ["jpg", "jpeg"], types: ["image/jpeg", "image/jpg"], start: /^\xFF\xD8\xFF/ },
  { extensions: ["gif"], types: ["image/gif"], start: /^GIF8/ },
  { extensions: ["webp"], types: ["image/webp"], start: /^RIFF.{4}WEBP/s },
  { extensions: ["heic", "heif"], types: ["image/heic", "image/heif"], start: /^.{4}ftyp/s },
  { extensions: ["avif"], types: ["image/avif"], start: /^.{4}ftyp/s },
  { extensions: ["pdf"], types: ["application/pdf"], start: /^%PDF-/ },
  { extensions: ["doc"], types: ["application/msword"], start: oldOfficeOrRichText },
  { extensions: ["xls"], types: ["application/vnd.ms-excel"], start: oldOffice },
  { extensions: ["ppt"], types: ["application/vnd.ms-powerpoint"], start: oldOffice },
  { extensions: ["docx"], types: [`${office}.wordprocessingml.document`], start: zip },
  { extensions: ["xlsx"], types: [`${office}.spreadsheetml.sheet`], start: zip },
  { extensions: ["pptx"], types: [`${office}.presentationml.presentation`], start: zip },
];

/** With a password, Office wraps its new formats in the container of the old ones. */
const isProtected = async (file: File) =>
  new TextDecoder("utf-16le").decode(await file.arrayBuffer()).includes("EncryptedPackage");

const extensionOf = (name: string) => /\.([^.]+)$/.exec(name)?.[1]?.toLowerCase() ?? "";

const matches = (accepted: string, extension: string, types: string[]) =>
  accepted.startsWith(".")
    ? accepted === `.${extension}`
    : types.some((type) =>
        accepted.endsWith("/*") ? type.startsWith(accepted.slice(0, -1)) : type === accepted,
      );

/**
 * Whether a file is of one of the types of an `accept` list. Its name, the type that the browser
 * reports and its first bytes have to agree, for a renamed file is still what it was.
 */
export const isAcceptedFile = async (file: File, accept = ""): Promise<boolean> => {
  const extension = extensionOf(file.name);
  const reported = file.type.toLowerCase();
  const kind = kinds.find(({ extensions }) => extensions.includes(extension));
  const types = kind?.types ?? [reported];
  const accepted = accept
    .toLowerCase()
    .split(",")
    .map((entry) => entry.trim())
    .filter(Boolean);

  if (accepted.length && !accepted.some((entry) => matches(entry, extension, types))) return false;
  if (!kind) return true;
  try {
    const bytes = new Uint8Array(await file.slice(0, 16).arrayBuffer());
    const start = String.fromCharCode(...bytes);
    if (kind.start.test(start)) return true;
    return kind.start === zip && oldOffice.test(start) && (await isProtected(file));
  } catch {
    // A folder, or a file that has gone since it was chosen.
    return false;
  }
};

const shown = /^(image\/(png|jpeg|gif|webp|avif)|application\/pdf)$/;

/** An address to look at a local file, unless opening it could run something in our own page. */
export const previewUrl = (file: File): string =>
  shown.test(file.type) ? URL.createObjectURL(file) : "";
