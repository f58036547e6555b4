import type { FileType } from "../../../core/graphql/types.generated";
import { stableId } from "../../catalog/stableId";
import type { Uploads } from "../../files/uploads";
import { demoCompanyId } from "../../people/companies";
import { drawPaper, type Paper } from "./drawPaper";

export type AttachedPaper = Omit<Paper, "from"> & { name: string };

/** Prints what comes with an article or a post of the demo company, and gives the files' ids. */
export const keepPapers = (
  uploads: Uploads,
  papers: readonly AttachedPaper[],
  of: { title: string; type: FileType; createdAt: string },
): string[] =>
  papers.map(({ name, ...paper }) => {
    const file = {
      id: stableId(`attachment ${of.title} ${name}`),
      originalName: name,
      mimetype: "application/pdf",
      type: of.type,
      companyId: demoCompanyId,
      createdAt: of.createdAt,
    };
    return uploads.keep(file, drawPaper({ ...paper, from: "CSE Atelier Lumen" })).id;
  });
