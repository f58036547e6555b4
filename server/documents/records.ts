import type { Entity } from "../collection";

export interface CompanyFolderRecord extends Entity {
  __typename: "CompanyFolder";
  companyId: string;
  /** Null for the drive itself, the folder above all others. */
  parentId: string | null;
  name: string;
  description: string | null;
  /** Who made it; nobody for the drive itself. */
  authorId: string | null;
  createdAt: string;
  updatedAt: string;
}

export interface CompanyDocumentRecord extends Entity {
  __typename: "CompanyDocument";
  companyId: string;
  folderId: string;
  fileId: string;
  name: string;
  description: string | null;
  createdAt: string;
  updatedAt: string;
}
