/*
 * Holds uploads in memory, from registration to removal. register checks the stated name, type and
 * size and keeps the unsaved records under a random token; claim exchanges that token for them;
 * store compares the bytes with what was stated and only then fills the tables. Pending
 * registrations and bytes live in two maps of the instance, so they are gone when it is.
 */
import { randomBytes, randomUUID } from "node:crypto";
import type { Database } from "../database";
import { ApiError, validationError } from "../errors";
import { acceptedType, isContentOf } from "./contentType";
import type { FileRecord, PictureRecord } from "./records";

const megabyte = 1024 * 1024;
export const largestUpload = 50 * megabyte;
const largestPicture = 10 * megabyte;
/**
 * 15 minutes in milliseconds, counted from registration to the claim.
 */
const validFor = 15 * 60 * 1000;

export interface UploadInput {
  fileName: string;
  mimetype: string;
  size: number;
  type: string;
}

interface Pending {
  file: FileRecord;
  picture: PictureRecord | undefined;
  expiresAt: number;
}

/**
 * Files come in two steps: they are registered, then posted with a token that serves once. Their
 * records join the tables only with the bytes, so nothing can link a file that never came.
 */
export class Uploads {
  private readonly pending = new Map<string, Pending>();
  private readonly bytes = new Map<string, Uint8Array<ArrayBuffer>>();

  constructor(
    private readonly db: Database,
    private readonly now: () => Date,
  ) {}

  register(
    input: UploadInput,
    owner: { id: string; companyId: string | null },
    size?: Pick<PictureRecord, "width" | "height" | "hash">,
  ) {
    const mimetype = acceptedType(input.fileName, input.mimetype);
    // A size is given for pictures only, and then the accepted type must be an image as well.
    if (!mimetype || (size && !mimetype.startsWith("image/")))
      throw validationError({ mimetype: "isFileType" });
    if (input.size < 1) throw validationError({ size: "min" });
    // With measures the limit is 10 MB, without them 50 MB; a file of exactly the limit passes.
    if (input.size > (size ? largestPicture : largestUpload))
      throw new ApiError("file/payload-too-large", "The file is too large");

    const id = randomUUID();
    const at = this.now().toISOString();
    const file: FileRecord = {
      __typename: "File",
      id,
      path: `/api/storage/${id}/${encodeURIComponent(input.fileName)}`,
      originalName: input.fileName,
      mimetype,
      size: input.size,
      type: input.type,
      createdAt: at,
      updatedAt: at,
      deletedAt: null,
      companyId: owner.companyId,
      userId: owner.id,
    };
    const picture: PictureRecord | undefined = size && {
      __typename: "Picture",
      id: randomUUID(),
      fileId: id,
      ...size,
    };
    // Old registrations are cleared at each new one, so no timer is needed and abandoned ones
    // don't pile up.
    this.dropExpired();
    const token = randomBytes(32).toString("base64url");
    this.pending.set(token, { file, picture, expiresAt: this.now().getTime() + validFor });
    return { fields: { key: id, token }, file, picture };
  }

  /** Takes a registration out by its token: whatever comes of it, the token has served. */
  claim(key: unknown, token: unknown): Pending | undefined {
    const found = typeof token === "string" ? this.pending.get(token) : undefined;
    // A key that doesn't belong to the token leaves the registration in place.
    if (!found || found.file.id !== key) return undefined;
    // Removed before the expiry is checked and before anything is stored, so a post that fails
    // later needs a new registration.
    this.pending.delete(String(token));
    return found.expiresAt > this.now().getTime() ? found : undefined;
  }

  store({ file, picture }: Pending, bytes: Uint8Array<ArrayBuffer>): void {
    if (bytes.length > file.size)
      throw new ApiError("file/payload-too-large", "Larger than registered");
    // Fewer bytes than registered are refused too: of 11 stated, 10 fail here and 12 fail above.
    if (bytes.length !== file.size || !isContentOf(file.originalName, bytes))
      throw validationError({ file: "isFileType" });
    // The bytes go in before the records, so a record found in the tables has something to read.
    this.bytes.set(file.id, bytes);
    this.db.files.insert(file);
    if (picture) this.db.pictures.insert(picture);
  }

  /** Keeps a file that the server itself has made. */
  keep(
    file: Omit<FileRecord, "__typename" | "deletedAt" | "path" | "size" | "updatedAt">,
    bytes: Uint8Array<ArrayBuffer>,
  ): FileRecord {
    // No limits or content checks apply here; the size is taken from the bytes themselves.
    this.bytes.set(file.id, bytes);
    return this.db.files.insert({
      __typename: "File",
      path: `/api/storage/${file.id}/${encodeURIComponent(file.originalName)}`,
      size: bytes.length,
      updatedAt: file.createdAt,
      deletedAt: null,
      ...file,
    });
  }

  read(id: string): Uint8Array<ArrayBuffer> | undefined {
    return this.bytes.get(id);
  }

  /** Forgets a file's bytes for good. Its record stays for those that name it. */
  erase(id: string): void {
    this.bytes.delete(id);
    // An id without a record is passed over, so erasing an unknown file does nothing.
    if (this.db.files.get(id)) this.db.files.update(id, { deletedAt: this.now().toISOString() });
  }

  private dropExpired(): void {
    // A Map may lose entries while it is iterated, so no copy is needed. An entry that expires at
    // this very moment goes, just as claim would refuse it.
    for (const [token, { expiresAt }] of this.pending)
      if (expiresAt <= this.now().getTime()) this.pending.delete(token);
  }
}
