import type { HighlightTargetType } from "../../core/graphql/types.generated";
import type { Database } from "../database";
import { demoCompanyId } from "../people/companies";
import { highlightsOf, setHighlight } from "./highlights";

const order: HighlightTargetType[] = ["GATHERING", "ARTICLE", "PUBLICATION", "COMPANY_DOCUMENT"];

/** The demo company's front page: one pin of each kind, then the next of each; the folder last. */
export const seedHighlights = (db: Database): void => {
  const folder = db.companyFolders.find(
    ({ companyId, name }) => companyId === demoCompanyId && name === "Accords d’entreprise",
  );
  if (folder)
    setHighlight(db, demoCompanyId, { targetId: folder.id, targetType: "COMPANY_FOLDER" });
  const seen = new Map<HighlightTargetType, number>();
  const placed = highlightsOf(db, demoCompanyId).map(({ id, targetType }) => {
    const round = seen.get(targetType) ?? 0;
    seen.set(targetType, round + 1);
    const kind = order.indexOf(targetType);
    return { id, place: kind < 0 ? Infinity : round * order.length + kind };
  });
  for (const [position, { id }] of placed.toSorted((a, b) => a.place - b.place).entries())
    db.highlights.update(id, { position });
};
