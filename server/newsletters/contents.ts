import type { NewsletterContentType } from "../../core/graphql/types.generated";
import { mayRead } from "../access/mayRead";
import { isShown } from "../access/reach";
import type { Entity } from "../collection";
import type { Context } from "../context";
import type { Database } from "../database";
import type { MailLink } from "../sign-in/Outbox";
import type { NewsletterContentRecord } from "./records";

interface Found {
  /** Without a company it is the platform's, which everybody sees. */
  record: Entity & { companyId: string | null };
  /** How the mail presents it, and where employees read it. */
  link: MailLink;
}

/** Where each kind of content is kept. */
const finders: Record<NewsletterContentType, (db: Database, id: string) => Found | undefined> = {
  ARTICLE: (db, id) => {
    const record = db.articles.get(id);
    return record && { record, link: { path: `/home/articles/${id}`, label: record.title } };
  },
  COMPANY_DOCUMENT: (db, id) => {
    const record = db.companyDocuments.get(id);
    return record && { record, link: { path: `/file/${record.fileId}`, label: record.name } };
  },
  PUBLICATION: (db, id) => {
    const record = db.publications.get(id);
    return record && { record, link: { path: `/home/publications/${id}`, label: record.title } };
  },
  // An e-mail presents allowances of all kinds but those with a fixed price.
  SUBVENTION: (db, id) => {
    const record = db.subventions.get(id);
    if (record?.__typename === "SubventionFixedPrice") return undefined;
    return record && { record, link: { path: "/advantages", label: record.name } };
  },
};

/** What a newsletter points to; nothing once it is gone, or when it isn't the viewer's to see. */
export const findContent = (
  context: Context,
  { targetType, targetId }: NewsletterContentRecord,
): Found | undefined => {
  const found = finders[targetType](context.db, targetId);
  if (!found) return undefined;
  const { companyId } = found.record;
  return (companyId === null || isShown(context, companyId)) && mayRead(context, found.record)
    ? found
    : undefined;
};
