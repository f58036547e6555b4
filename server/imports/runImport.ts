import { randomUUID } from "node:crypto";
import { toImportTable } from "../../core/imports/importTable";
import { readRows } from "../../core/imports/readRows";
import type { Context } from "../context";
import { ApiError } from "../errors";
import { planImport, type ImportPlan } from "./planImport";
import type { ImportRecord } from "./records";

type Desk = Pick<Context, "db" | "now" | "outbox" | "uploads">;

const readTable = async ({ db, uploads }: Desk, { fileId }: ImportRecord) => {
  const file = db.files.get(fileId);
  const bytes = file && uploads.read(file.id);
  if (!bytes) throw new ApiError("import/not-found", "The file is gone");
  return toImportTable(await readRows(file.originalName, bytes.slice().buffer));
};

/** Tells the administrator who has asked for it that it has ended. */
const notifyEnd = ({ db, now }: Desk, { userId, companyId }: ImportRecord, success: boolean) =>
  db.notifications.insert({
    __typename: "InAppNotificationCompanyUsersImport",
    id: randomUUID(),
    userId,
    type: "COMPANY_USERS_IMPORT",
    createdAt: now().toISOString(),
    readAt: null,
    authorId: companyId,
    targetId: null,
    data: { success },
  });

/** Tells them what became of their file: one that waits for their word hasn't ended. */
const report = (desk: Desk, record: ImportRecord) => {
  const { db, outbox } = desk;
  const { id, userId, status } = record;
  const user = db.users.get(userId);
  const success = status !== "ERROR";
  if (user)
    outbox.send({
      to: user.email,
      subject: success ? "Le résumé de votre import" : "Votre import n’a pas abouti",
      text: `Bonjour ${user.firstName}, ${
        status === "TO_CHECK"
          ? "votre fichier a été lu. Vérifiez ce qu’il changera, puis confirmez-le."
          : success
            ? "votre import est terminé. Voici ce qu’il a changé."
            : "votre fichier n’a pas pu être lu. Personne n’a été modifié."
      }`,
      link: success
        ? { path: `/admin/users/imports/${id}`, label: "Voir le résumé" }
        : { path: "/admin/dashboard/import", label: "Voir l’historique des imports" },
    });
  if (status !== "TO_CHECK") notifyEnd(desk, record, success);
};

const complete = ({ db }: Desk, id: string, { apply, recap }: ImportPlan) => {
  apply();
  return db.imports.update(id, { status: "DONE", recap });
};

/**
 * Reads an uploaded file. New people are added at once: nothing happens to them until they are invited.
 * What would change or shut out members waits for the administrator's word.
 */
export const runImport = async (desk: Desk, record: ImportRecord): Promise<void> => {
  const { db } = desk;
  db.imports.update(record.id, { status: "IN_PROGRESS" });
  try {
    const table = await readTable(desk, record);
    const plan = planImport(desk, record, table, new Set([record.userId]));
    const isManagedElsewhere = db.companies.get(record.companyId)?.features.blockCreateUpdateUser;
    if (plan.touchesMembers || (isManagedElsewhere && plan.recap.add.length))
      db.imports.update(record.id, { status: "TO_CHECK", recap: plan.recap });
    else complete(desk, record.id, plan);
  } catch (error) {
    db.imports.update(record.id, { status: "ERROR" });
    if (!(error instanceof Error)) throw error;
  }
  report(desk, record);
};

/** Applies what was checked. The recap is written anew: people may have changed since. */
export const confirmImport = async (
  desk: Desk,
  record: ImportRecord,
  viewerId: string,
): Promise<ImportRecord> => {
  // Taken before anything is waited for, so that a second word finds it decided.
  desk.db.imports.update(record.id, { status: "IN_PROGRESS" });
  try {
    const table = await readTable(desk, record);
    const plan = planImport(desk, record, table, new Set([record.userId, viewerId]));
    const done = complete(desk, record.id, plan);
    notifyEnd(desk, record, true);
    return done;
  } catch (error) {
    desk.db.imports.update(record.id, { status: "ERROR" });
    throw error;
  }
};
