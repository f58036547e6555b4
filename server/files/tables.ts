/*
 * Creates empty collections for files, pictures and stock pictures, new ones at each call.
 */
import { Collection } from "../collection";
import type { FileRecord, PictureRecord, PictureStockRecord } from "./records";

export const createFilesTables = () => ({
  files: new Collection<FileRecord>(),
  pictures: new Collection<PictureRecord>(),
  pictureStock: new Collection<PictureStockRecord>(),
});
