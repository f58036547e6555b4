/*
 * Fills the database with brands, their stores, campaigns and offers, shelf by shelf. Categories
 * are seeded first because campaigns refer to them, and each brand and its stores exist before the
 * campaigns that use them. Chance values come from the one `random` passed in, so a draw added or
 * moved changes which draw the later steps get. Dates are counted from the given `now`.
 */
import type { Database } from "../../database";
import { hashText, type Random } from "../../random";
import { shelves } from "../data/shelves";
import { instructions } from "../data/texts";
import type { BrandRecord, CampaignRecord } from "../records";
import { stableId } from "../stableId";
import { seedCategories } from "./categories";
import { seedOffers } from "./offers";
import { addBrandLogo, addCover } from "./pictures";
import { seedStores } from "./stores";

const day = 24 * 60 * 60 * 1000;

/** One brand has shops at every corner, most a few, some just one. */
const shopCount = (random: Random, brandIndex: number, shelf: string) =>
  shelf === "groceries" && brandIndex === 0 ? 130 : random.pick([1, 2, 5, 8, 12, 16]);

/** The shops' brands with their campaigns and offers. */
export const seedCampaigns = (db: Database, random: Random, now: Date) => {
  // A negative number of days lies in the future, which is how end dates are made: `ago(-10)` is
  // ten days from now.
  const ago = (days: number) => new Date(now.getTime() - days * day).toISOString();
  const categories = seedCategories(db);
  const createdAt = ago(900);

  for (const [key, shelf] of Object.entries(shelves)) {
    const seeded = categories.get(key);
    // Each shelf needs a category under the same key; a mismatch stops the seeding rather than
    // leaving campaigns without one.
    if (!seeded) throw new Error(`no category for the shelf ${key}`);
    const { category, things } = seeded;

    for (const [brandIndex, name] of shelf.brands.entries()) {
      const brand: BrandRecord = db.brands.insert({
        __typename: "Brand",
        id: stableId(`brand ${name}`),
        name,
        logoId: addBrandLogo(db, createdAt, name),
        descriptionHTML: {
          fr: `<p><strong>${name}</strong> ${shelf.fr}.</p>`,
          en: `<p><strong>${name}</strong> ${shelf.en}.</p>`,
        },
      });
      // Shelves without places get no stores, and no shop count is drawn for them.
      const stores = shelf.places
        ? seedStores(db, random, brand, shopCount(random, brandIndex, key))
        : [];

      // Two or three of the four ideas, so that neighbours on a shelf differ.
      for (let turn = 0; turn < (brandIndex % 3 === 0 ? 3 : 2); turn += 1) {
        // Starts at the brand's own index and wraps around: brand 1 takes ideas 1 and 2, while
        // brand 3, with three turns, takes 3, 0 and 1.
        const ideaIndex = (brandIndex + turn) % 4;
        const idea = shelf.ideas[ideaIndex];
        if (!idea) continue;
        const [sale, fr, en] = idea;
        // The id is derived from the brand's name and the French text alone, so rewording that
        // text gives the campaign another id.
        const id = stableId(`campaign ${name} ${fr}`);
        const startedAgo = random.between(3, 700);
        // Three neighbouring things, wrapping at the end of the list: with four things, idea 3
        // shows numbers 3, 0 and 1. Different ideas of a brand thus start from different pictures.
        const shown = [0, 1, 2].map(
          (step) => things[(ideaIndex + step) % things.length] ?? random.pick(things),
        );
        // Creation is set five days before the start, and about three in ten campaigns get an end
        // date. The fourth power keeps most view counts low: a draw of 0.5 adds about 560 views,
        // one of 0.9 about 5900.
        const campaign: CampaignRecord = db.campaigns.insert({
          __typename: "Campaign",
          id,
          name: { fr: `${name} – ${fr}`, en: `${name} – ${en}` },
          status: "PUBLISHED",
          startsAt: ago(startedAgo),
          endsAt: random.next() < 0.3 ? ago(-random.between(10, 400)) : null,
          createdAt: ago(startedAgo + 5),
          brand,
          coverId: addCover(db, createdAt, id, shown),
          descriptionHTML: {
            fr: `<p>Avec votre avantage salarié, profitez de <strong>${name}</strong> à prix réduit toute l’année.</p><p>${fr} : une offre simple, négociée pour vous et vos proches.</p>`,
            en: `<p>With your employee benefits, enjoy <strong>${name}</strong> for less all year round.</p><p>${en}: a simple offer, negotiated for you and your family.</p>`,
          },
          instructionsHTML: instructions[sale],
          categories: [category],
          onlyInCatalogId: null,
          // A few are known by everybody, most by some.
          totalViewCount: Math.round(40 + random.next() ** 4 * 9000 + (hashText(id) % 50)),
          offers: [],
        });
        // Made after the insert because the offers need the stored campaign.
        const setting = { db, random, now, campaign, stores };
        seedOffers(setting, idea, key === "cinema" || (key === "spa" && brandIndex === 0));
        // Some campaigns sell in more than one way.
        const second = shelf.ideas[(ideaIndex + 2) % 4];
        // Applies to the second campaign of every other brand. The extra idea lies two further on,
        // so it differs from the first: brand 0 at turn 1 has idea 1 and adds idea 3.
        if (second && turn === 1 && brandIndex % 2 === 0)
          seedOffers({ ...setting, from: 10 }, second, false);
      }
    }
  }
  // Handed back so that the caller can go on using the seeded categories by shelf key.
  return categories;
};
