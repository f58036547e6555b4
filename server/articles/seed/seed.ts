/*
 * Turns the article drafts into records of the demo company. The categories go in first, dated 700
 * days back, then the drafts from oldest to newest, each with its cover, papers, audience, likes
 * and, where wanted, a highlight. Categories and articles meet through ids computed from names, so
 * no lookup passes between them. The demo users must already be in the database, since the
 * articles need an author.
 */
import type { DrawingName } from "../../catalog/pictures/drawings";
import { addCover } from "../../catalog/seed/pictures";
import { stableId } from "../../catalog/stableId";
import type { Database } from "../../database";
import { keepPapers } from "../../documents/seed/keepPapers";
import type { Uploads } from "../../files/uploads";
import { setHighlight } from "../../highlights/highlights";
import { likedBySome } from "../../likes/likedBySome";
import { demoCompanyId } from "../../people/companies";
import { keepAudience } from "../../targeting/keepAudience";
import { benefits } from "./benefits";
import type { ArticleDraft } from "./draft";
import { everydayLife } from "./everydayLife";

/**
 * Milliseconds, to match Date.getTime. Fractions of a day work too: 2.04 days ago is two days and
 * about 58 minutes.
 */
const day = 24 * 60 * 60 * 1000;

/**
 * A draft's category must be one of these keys, letter for letter, or its categoryId points at no
 * record.
 */
const categories: Record<string, DrawingName[]> = {
  "Vie d’équipe": ["balloon", "speaker"],
  "Vos avantages": ["gift", "giftcard"],
  "Vie quotidienne": ["cup", "laptop"],
  "Culture et loisirs": ["clapper", "books"],
  "Bien-être": ["lotus", "plant"],
};

const categoryId = (name: string) => stableId(`article category ${name}`);

const seedCategories = (db: Database, createdAt: string) => {
  for (const [name, things] of Object.entries(categories))
    db.articleCategories.insert({
      __typename: "ArticleCategory",
      id: categoryId(name),
      companyId: demoCompanyId,
      name,
      coverId: addCover(db, createdAt, `theme ${name}`, things, "ARTICLE_CATEGORY_COVER"),
    });
};

const seedArticle = (
  db: Database,
  uploads: Uploads,
  createdAt: string,
  authorId: string,
  draft: ArticleDraft,
) => {
  const { title, contentHTML, audience, isArchived, isPinned } = draft;
  // Without an id of its own the article gets one from its title, so a new title means a new id.
  const id = draft.id ?? stableId(`article ${title}`);
  // The HTML loses the white space between two tags, so the indentation of the draft's template is
  // not stored; spaces beside text stay.
  db.articles.insert({
    __typename: "Article",
    id,
    companyId: demoCompanyId,
    authorId,
    categoryId: categoryId(draft.category),
    title,
    contentHTML: contentHTML.trim().replace(/>\s+</g, "><"),
    coverId: addCover(db, createdAt, `photo ${title}`, draft.cover, "ARTICLE_COVER"),
    attachmentIds: keepPapers(uploads, draft.attachments ?? [], {
      title,
      type: "ARTICLE_ATTACHMENT",
      createdAt,
    }),
    audienceId: keepAudience(db, demoCompanyId, {
      usersArgsFilter: audience,
      selectionMode: audience ? "FILTER" : "ALL",
    }),
    createdAt,
    updatedAt: createdAt,
    archivedAt: isArchived ? createdAt : null,
  });
  if (isPinned) setHighlight(db, demoCompanyId, { targetId: id, targetType: "ARTICLE" });
  likedBySome(db, id, draft.liked);
};

/** A year of articles in the demo company; the others have none yet. */
export const seedArticles = (db: Database, now: Date, uploads: Uploads): void => {
  const author = db.users.find(({ email }) => email === "admin@demo.example");
  if (!author) throw new Error("The demo accounts come first");
  const ago = (days: number) => new Date(now.getTime() - days * day).toISOString();
  seedCategories(db, ago(700));
  // Insertion runs forward in time: from everydayLife, the draft of 340 days ago goes in before
  // the one of 2.04.
  const drafts = [...everydayLife, ...benefits].toSorted((a, b) => b.daysAgo - a.daysAgo);
  for (const draft of drafts) seedArticle(db, uploads, ago(draft.daysAgo), author.id, draft);
};
