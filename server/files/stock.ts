/*
 * Seeds the shared stock of covers and serves it in pages. Each list of drawings becomes a picture
 * through addCover, and a stock record points to it by id; the PictureStock resolver follows that
 * id back to the picture.
 */
import type { DrawingName } from "../catalog/pictures/drawings";
import { addCover } from "../catalog/seed/pictures";
import type { Database } from "../database";
import { pageOf } from "../query/page";
import type { Resolvers } from "../resolvers";
import type { PictureStockRecord } from "./records";

const covers: DrawingName[][] = [
  ["microphone"],
  ["newspaper", "cup"],
  ["gift"],
  ["laptop", "plant"],
  ["bike"],
  ["cloche", "wine"],
  ["ball"],
  ["lotus"],
  ["mountain"],
  ["museum"],
  ["train"],
  ["balloon"],
  ["books", "lamp"],
  ["popcorn", "clapper"],
];

/** The platform's own covers for articles and events, free for every company. */
export const seedPictureStock = (db: Database, now: Date): void => {
  // 400 days before the given time, so the stock's age stays the same whenever it is seeded.
  const createdAt = new Date(now.getTime() - 400 * 24 * 3600 * 1000).toISOString();
  for (const things of covers) {
    // Two equal lists would get the same key: newspaper and cup give "stock newspaper cup".
    const key = `stock ${things.join(" ")}`;
    const pictureId = addCover(db, createdAt, key, things, "PICTURE_STOCK");
    db.pictureStock.insert({ __typename: "PictureStock", id: `stock-${pictureId}`, pictureId });
  }
};

export const pictureStockResolvers: Resolvers = {
  Query: {
    pictureStockPagination: (_source, _args, { db }) => pageOf(db.pictureStock.all()),
  },
  PictureStock: {
    picture: ({ pictureId }: PictureStockRecord, _args, { db }) => db.pictures.get(pictureId),
  },
};
