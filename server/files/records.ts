import type { Entity } from "../collection";

export interface FileRecord extends Entity {
  __typename: "File";
  /** Where this backend serves the file, without the origin. */
  path: string;
  originalName: string;
  mimetype: string;
  size: number;
  type: string;
  createdAt: string;
  updatedAt: string;
  deletedAt: string | null;
  /** Null for the platform's own files, which every company sees. */
  companyId: string | null;
  /** Who uploaded it. */
  userId?: string;
}

export interface PictureRecord extends Entity {
  __typename: "Picture";
  fileId: string;
  hash: string | null;
  width: number | null;
  height: number | null;
}

/** A picture that every company may use. */
export interface PictureStockRecord extends Entity {
  __typename: "PictureStock";
  pictureId: string;
}
