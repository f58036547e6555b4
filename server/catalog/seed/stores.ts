/*
 * Creates a brand's shops, spread over the list of cities, and returns their records for the
 * offers to use. Ids come from the brand and the shop's index, so it should run once for each
 * brand.
 */
import type { Database } from "../../database";
import type { Random } from "../../random";
import { cities, streets } from "../data/cities";
import type { BrandRecord, StoreRecord } from "../records";
import { stableId } from "../stableId";

/**
 * Moves a coordinate by at most 0.02 degrees either way, so shops in the same city don't sit on
 * one point: 48.85 with a draw of 0.75 becomes 48.86.
 */
const jitter = (random: Random, value: number) =>
  Number((value + (random.next() - 0.5) * 0.04).toFixed(5));

/** Opens shops of a brand all over the country, in the largest cities first when there are few. */
export const seedStores = (
  db: Database,
  random: Random,
  brand: BrandRecord,
  count: number,
): StoreRecord[] => {
  const first = random.between(0, cities.length - 1);
  return Array.from({ length: count }, (_, index) => {
    // Steps five places at a time and wraps round: with 12 cities and a start at 3, the shops go
    // to 3, 8, 1 and 6.
    const city = cities[(first + index * 5) % cities.length] ?? random.pick(cities);
    const [name, zip, province, latitude, longitude] = city;
    const id = stableId(`store ${brand.id} ${index}`);
    const address1 = `${random.between(1, 140)} ${random.pick(streets)}`;
    return db.stores.insert({
      __typename: "Store",
      id,
      brandId: brand.id,
      address: {
        __typename: "Address",
        id: stableId(`address ${id}`),
        address1,
        address2: null,
        zip,
        city: name,
        province,
        country: "FR",
        formattedAddress: `${address1}, ${zip} ${name}, France`,
      },
      latitude: jitter(random, latitude),
      longitude: jitter(random, longitude),
    });
  });
};
