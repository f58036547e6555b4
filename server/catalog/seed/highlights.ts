/*
 * Fills what is put forward on top of the seeded campaigns: catalogues, a company's internal
 * offers, selections, discover entries, games, and one employee's favourites and score. The demo
 * company's catalogue comes first, because its internal campaigns carry that catalogue's id.
 * Selections and rankings read the campaign table as it stands, so campaigns must be seeded before
 * this runs, and those added later take no part. Records are matched to shelves by object
 * identity, through the map that the category seeding returns.
 */
import type { Database } from "../../database";
import { demoCompanyId } from "../../people/companies";
import type { Random } from "../../random";
import { internalIdeas, selectionIdeas } from "../data/highlights";
import type { CatalogRecord, DiscoverRecord } from "../records";
import { stableId } from "../stableId";
import type { SeededShelf } from "./categories";
import { addOffer } from "./offerBase";
import { addBrandLogo, addCover } from "./pictures";

const day = 24 * 60 * 60 * 1000;

/** What the demo company offers its own people. */
const seedInternalOffers = (db: Database, createdAt: string, catalog: CatalogRecord) => {
  const name = "Le CSE Lumen";
  const brand = db.brands.insert({
    __typename: "Brand",
    id: stableId(`brand ${name}`),
    name,
    logoId: addBrandLogo(db, createdAt, name),
    descriptionHTML: {
      fr: "<p>Vos élus imaginent des avantages pour le quotidien au travail.</p>",
      en: "<p>Your representatives think up benefits for everyday life at work.</p>",
    },
  });
  for (const { fr, en, textFr, textEn, things } of internalIdeas) {
    const id = stableId(`campaign ${name} ${fr}`);
    // The catalogue id keeps these offers to one company: `isShown` compares it with the
    // onlooker's own catalogue. With no categories, they can't match a selection either.
    const shared = {
      startsAt: createdAt,
      endsAt: null,
      status: "PUBLISHED" as const,
      brand,
      categories: [],
      onlyInCatalogId: catalog.id,
    };
    // The view count follows the length of the French name, so it varies without a random draw: 20
    // characters give 320 + 140 = 460.
    const campaign = db.campaigns.insert({
      ...shared,
      __typename: "Campaign",
      id,
      name: { fr, en },
      createdAt,
      coverId: addCover(db, createdAt, id, things),
      descriptionHTML: { fr: `<p>${textFr}</p>`, en: `<p>${textEn}</p>` },
      instructionsHTML: { fr: "", en: "" },
      totalViewCount: 320 + fr.length * 7,
      offers: [],
    });
    addOffer(db, {
      ...shared,
      __typename: "OfferBase",
      type: "BASE",
      id: stableId(`offer ${id}`),
      name: { fr, en },
      descriptionHTML: { fr: `<p>${textFr}</p>`, en: `<p>${textEn}</p>` },
      campaign,
      position: 0,
      url: null,
      voucher: null,
      availableOnline: false,
      availableCountry: false,
      displayNoMoreItemsAvailableMessage: false,
      stores: [],
      cities: [],
    });
  }
};

/** What is put forward: selections, featured campaigns, games; and what the demo employee liked. */
export const seedHighlights = (
  db: Database,
  random: Random,
  now: Date,
  shelves: Map<string, SeededShelf>,
) => {
  const ago = (days: number) => new Date(now.getTime() - days * day).toISOString();
  db.catalogs.insert({ __typename: "Catalog", id: stableId("catalog platform"), companyId: null });
  const catalog = db.catalogs.insert({
    __typename: "Catalog",
    id: stableId("catalog lumen"),
    companyId: demoCompanyId,
  });
  seedInternalOffers(db, ago(120), catalog);

  for (const { fr, en, textFr, textEn, things, shelves: keys, exclusive } of selectionIdeas) {
    const id = stableId(`selection ${fr}`);
    // Holds the very records that campaigns refer to, since `has` compares objects and not ids. A
    // key without a shelf adds undefined, which matches no category, so a mistyped key silently
    // narrows the selection.
    const categories = new Set(keys.map((key) => shelves.get(key)?.category));
    db.campaignSelections.insert({
      __typename: "CampaignSelection",
      id,
      name: { fr, en },
      coverId: addCover(db, ago(60), id, things, "CAMPAIGN_SELECTION_COVER"),
      description: { fr: textFr, en: textEn },
      descriptionHTML: { fr: `<p>${textFr}</p>`, en: `<p>${textEn}</p>` },
      campaigns: db.campaigns.where(({ categories: own }) =>
        own.some((category) => categories.has(category)),
      ),
      companyId: exclusive ? demoCompanyId : null,
    });
  }

  // Campaigns bound to a catalogue are left out, because this ranking also feeds the entries meant
  // for every company. Most viewed come first; the places in this list decide the discover
  // entries, the favourites and the score below.
  const popular = db.campaigns
    .where(({ onlyInCatalogId }) => !onlyInCatalogId)
    .toSorted((a, b) => b.totalViewCount - a.totalViewCount);
  // Top-level categories only, and of those only the ones without tags.
  const groups = db.categories.where(({ parent, tags }) => !parent && tags.length === 0);
  // The id joins company, type and target, so the same target can appear once for the demo company
  // and once for null without a clash.
  const discover = (
    companyId: string | null,
    targetType: DiscoverRecord["targetType"],
    target: DiscoverRecord["target"],
  ) =>
    db.discovers.insert({
      __typename: "Discover",
      id: stableId(`discover ${companyId} ${targetType} ${target?.id}`),
      companyId,
      targetType,
      target,
    });
  discover(demoCompanyId, "INTERNAL_OFFERS", null);
  // The demo company gets groups 0 to 7 and campaigns 0 to 17. The general entries, with a null
  // company, start further down, at group 2 and campaign 6, so the two sets differ at the top.
  // Short lists just give fewer entries.
  for (const companyId of [demoCompanyId, null]) {
    for (const group of groups.slice(companyId ? 0 : 2, 8)) discover(companyId, "CATEGORY", group);
    for (const campaign of popular.slice(companyId ? 0 : 6, 18))
      discover(companyId, "CAMPAIGN", campaign);
  }

  for (const { id: companyId, features } of db.companies.all())
    if (features.games)
      db.games.insert({
        __typename: "Game",
        id: stableId(`game ${companyId}`),
        companyId,
        name: "La grande tombola",
      });

  const employee = db.users.find(({ email }) => email === "employee@demo.example");
  // Favourites and the score need this user; without one the rest is skipped, so anything that
  // doesn't depend on the employee belongs above this line.
  if (!employee) return;
  // Takes places 1, 5, 9 and so on, at most 27 of them. Likes lie three days apart plus a part of
  // a day: the third is 6 to 7 days old, so a later entry is always an older one.
  for (const [index, campaign] of popular
    .filter((_, place) => place % 4 === 1)
    .slice(0, 27)
    .entries())
    db.favorites.insert({
      __typename: "Favorite",
      id: stableId(`favorite ${campaign.id}`),
      userId: employee.id,
      campaign,
      createdAt: ago(index * 3 + random.next()),
    });
  // Place 0 is never among the favourites, which begin at place 1.
  const voted = popular[0];
  if (voted)
    db.netPromoterScores.insert({
      __typename: "NetPromoterScore",
      id: stableId("score"),
      userId: employee.id,
      campaignId: voted.id,
      score: 2,
      comment: null,
    });
};
