import type { Domain } from "../domain";
import { filesResolvers } from "./resolvers";
import { pictureStockResolvers, seedPictureStock } from "./stock";

/** Uploaded files and pictures. */
export const files: Domain = {
  resolvers: [filesResolvers, pictureStockResolvers],
  seed: seedPictureStock,
};
