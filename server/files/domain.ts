import { ofCompany } from "../access/owner";
import type { Domain } from "../domain";
import { fileLinks } from "./links";
import { filesResolvers } from "./resolvers";
import { pictureStockResolvers, seedPictureStock } from "./stock";

/** Uploaded files and pictures. */
export const files: Domain = {
  resolvers: [filesResolvers, pictureStockResolvers],
  owners: { fileId: ofCompany((db, id) => db.files.get(id)) },
  routes: { "/file": fileLinks },
  seed: seedPictureStock,
};
