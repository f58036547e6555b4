import type { PublicationTargetType } from "../../../core/graphql/types.generated";
import { addCover } from "../../catalog/seed/pictures";
import { stableId } from "../../catalog/stableId";
import type { Entity } from "../../collection";
import type { Database } from "../../database";
import { keepPapers } from "../../documents/seed/keepPapers";
import type { Uploads } from "../../files/uploads";
import { setHighlight } from "../../highlights/highlights";
import { likedBySome } from "../../likes/likedBySome";
import { demoCompanyId } from "../../people/companies";
import { keepAudience } from "../../targeting/keepAudience";
import type { PublicationRecord } from "../records";
import type { PostDraft } from "./draft";
import { earlier, ofPlatform } from "./earlier";
import { lately } from "./lately";

const day = 24 * 60 * 60 * 1000;

const blank = {
  __typename: "Publication",
  companyId: demoCompanyId,
  targetType: null,
  targetId: null,
  coverId: null,
  attachmentIds: [],
  audienceId: null,
} as const;

const seedPost = (
  db: Database,
  uploads: Uploads,
  createdAt: string,
  companyId: string | null,
  { title, html, cover, papers = [], audience, liked = 0, isDraft, isPinned, ...draft }: PostDraft,
) => {
  const id = draft.id ?? stableId(`post ${title}`);
  db.publications.insert({
    ...blank,
    id,
    companyId,
    title,
    descriptionHTML: html,
    coverId: cover ? addCover(db, createdAt, `post ${title}`, cover, "PUBLICATION_COVER") : null,
    attachmentIds: keepPapers(uploads, papers, {
      title,
      type: "PUBLICATION_ATTACHMENT",
      createdAt,
    }),
    audienceId:
      companyId &&
      keepAudience(db, companyId, {
        usersArgsFilter: audience,
        selectionMode: audience ? "FILTER" : "ALL",
      }),
    createdAt,
    publishedAt: isDraft ? null : createdAt,
  });
  likedBySome(db, id, liked);
  if (isPinned) setHighlight(db, demoCompanyId, { targetId: id, targetType: "PUBLICATION" });
};

/** Every article has its post, as when an administrator writes one. */
const postsOfArticles = (db: Database): PublicationRecord[] =>
  db.articles.all().map(({ id, companyId, title, contentHTML, audienceId, createdAt }) => {
    const audience = db.audiences.get(audienceId);
    return {
      ...blank,
      id: stableId(`post about ${id}`),
      companyId,
      title,
      descriptionHTML: contentHTML,
      targetType: "ARTICLE",
      targetId: id,
      audienceId: keepAudience(db, companyId, {
        usersArgsFilter: audience?.query,
        selectionMode: audience?.metadata.selectionMode,
      }),
      createdAt,
      publishedAt: createdAt,
    };
  });

const seedAnnouncements = (db: Database, ago: (days: number) => string) => {
  const tell = (
    targetType: PublicationTargetType,
    target: Entity | undefined,
    days: number,
    title: string,
    text: string,
  ) => {
    if (!target) throw new Error(`There is nothing to tell of: ${title}`);
    db.publications.insert({
      ...blank,
      id: stableId(`post about ${target.id}`),
      title,
      descriptionHTML: `<p>${text}</p>`,
      targetType,
      targetId: target.id,
      createdAt: ago(days),
      publishedAt: ago(days),
    });
  };
  const document = (name: string) =>
    db.companyDocuments.find((one) => one.companyId === demoCompanyId && one.name === name);
  const contact = db.pointsOfContact.find(({ jobTitle }) => jobTitle === "Assistante sociale");
  const allowance = db.subventions.find(
    ({ companyId, name }) => companyId === demoCompanyId && name === "Chèque culture",
  );

  tell(
    "COMPANY_DOCUMENT",
    document("Livret d’accueil.pdf"),
    11.9,
    "Le livret d’accueil a fait peau neuve",
    "Badges, horaires, bonnes adresses du quartier : la version de cette année tient en quatre pages.",
  );
  tell(
    "COMPANY_DOCUMENT",
    document("Calendrier des congés.pdf"),
    44.1,
    "Le calendrier des congés est en ligne",
    "Ponts, fermetures et vacances scolaires des trois zones, sur une seule page à imprimer.",
  );
  tell(
    "POINT_OF_CONTACT",
    contact,
    73.6,
    "Une assistante sociale à votre écoute",
    "Logement, budget, séparation, proche à aider : Marion Delorme vous reçoit en toute confidentialité, le mardi et le jeudi.",
  );
  tell(
    "SUBVENTION",
    allowance,
    102.3,
    "Le chèque culture est arrivé",
    "Livres, musées, concerts : il vous attend dans <strong>Mes subventions</strong>, et il se dépense en plusieurs fois.",
  );
};

/** A year of posts in the demo company, and those of the platform. */
export const seedPublications = (db: Database, now: Date, uploads: Uploads): void => {
  const ago = (days: number) => new Date(now.getTime() - days * day).toISOString();
  for (const draft of [...lately, ...earlier])
    seedPost(db, uploads, ago(draft.daysAgo), demoCompanyId, draft);
  for (const draft of ofPlatform) seedPost(db, uploads, ago(draft.daysAgo), null, draft);
  for (const post of postsOfArticles(db)) db.publications.insert(post);
  seedAnnouncements(db, ago);
};
