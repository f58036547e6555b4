/*
 * Stores drawn pictures as two linked records, a file with the path and type and a picture with
 * the size and blur, and gives back the picture's id. Both ids come from the path, so the same
 * path always leads to the same ids. No image is drawn here; only its address and details are
 * recorded.
 */
import type { Database } from "../../database";
import { hashText } from "../../random";
import { brandLogoPath, coverPath, iconPath } from "../pictures/addresses";
import { coverBlur } from "../pictures/blur";
import { coverSize } from "../pictures/cover";
import type { DrawingName } from "../pictures/drawings";
import { logoSize } from "../pictures/logo";
import { stableId } from "../stableId";

interface Draft {
  path: string;
  type: string;
  width: number;
  height: number;
  /**
   * A blur for covers, null for logos and icons.
   */
  hash: string | null;
}

/**
 * Inserts without looking for an earlier record, so a caller that may repeat a path has to check
 * first, as `addIcon` does.
 */
const addPicture = (db: Database, createdAt: string, { path, type, ...picture }: Draft): string => {
  const id = stableId(path);
  const fileId = stableId(`file ${path}`);
  db.files.insert({
    __typename: "File",
    id: fileId,
    path,
    type,
    originalName: `${id}.svg`,
    mimetype: "image/svg+xml",
    size: 6000,
    createdAt,
    updatedAt: createdAt,
    deletedAt: null,
    companyId: null,
  });
  db.pictures.insert({ __typename: "Picture", id, fileId, ...picture });
  return id;
};

/** Adds a drawn cover to the tables and gives its id; `key` decides its colours and setting. */
export const addCover = (
  db: Database,
  createdAt: string,
  key: string,
  things: DrawingName[],
  type = "CAMPAIGN_COVER",
) => {
  // One seed feeds both the path and the blur, so the two belong to the same cover.
  const seed = hashText(key);
  return addPicture(db, createdAt, {
    path: coverPath(things, seed),
    type,
    ...coverSize,
    hash: coverBlur(seed),
  });
};

export const addBrandLogo = (db: Database, createdAt: string, name: string) =>
  addPicture(db, createdAt, {
    path: brandLogoPath(name),
    type: "BRAND_LOGO",
    width: logoSize,
    height: logoSize,
    hash: null,
  });

export const addIcon = (db: Database, createdAt: string, thing: DrawingName) => {
  const picture = { type: "SUBVENTION_SCHEMA_ICON", width: 224, height: 224, hash: null };
  // Several callers can want the same drawing. The lookup must build its key just as `addPicture`
  // does, from the bare path, or it would never find the first copy.
  const known = db.pictures.get(stableId(iconPath(thing)));
  return known?.id ?? addPicture(db, createdAt, { path: iconPath(thing), ...picture });
};
