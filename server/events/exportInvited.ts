/*
 * Answers a POST for the list of an event's people as a CSV. The request itself checks the viewer,
 * the admin right and the event, hands the writing to `context.later`, and answers success without
 * a file. The deferred part builds the rows with `participantsOf`, keeps the file under the host
 * company and the viewer, then sends the viewer a mail with the link and a notification. An error
 * in the deferred part has no way into that answer.
 */
import { randomUUID } from "node:crypto";
import { Hono } from "hono";
import type { Backend } from "../backend";
import type { Context } from "../context";
import { ApiError } from "../errors";
import { notify } from "../notifications/notify";
import { contextOf } from "../request";
import { refuse } from "../rest/errors";
import type { Column } from "../spreadsheets/cells";
import { writeCsv } from "../spreadsheets/writeCsv";
import { ticketsOf } from "./places";
import { participantsOf } from "./participants";
import { hostedEvent } from "./read";
import type { GatheringRecord } from "./records";

type Row = ReturnType<typeof participantsOf>[number];

const answers = {
  INVITED: "Sans réponse",
  REGISTERED: "Participe",
  REGISTERED_NOT_TARGETED: "Participe (hors critères)",
} as const;

const columns: Column<Row>[] = [
  { title: "Nom", value: ({ node }) => node.lastName },
  { title: "Prénom", value: ({ node }) => node.firstName },
  { title: "E-mail", value: ({ node }) => node.email },
  {
    title: "Réponse",
    // One pending registration in any session outweighs the status: with one session accepted and
    // another pending, the cell reads "En attente de paiement". Somebody merely invited has no
    // attendance, so the status decides.
    value: ({ registrationStatus, attendances }) =>
      attendances.some(({ registrations }) =>
        registrations.some(({ status }) => status === "PENDING"),
      )
        ? "En attente de paiement"
        : answers[registrationStatus],
  },
  {
    title: "Sessions",
    value: ({ attendances }) => attendances.map(({ session }) => session.name).join(", "),
  },
  {
    title: "Participations",
    // Adds up the sessions: two tickets in one and one in another give 3, and no attendance gives
    // 0.
    value: ({ attendances }) =>
      ticketsOf(attendances.flatMap(({ registrations }) => registrations)).length,
  },
];

const writeExport = (context: Context, gathering: GatheringRecord) => {
  const { viewer, now, uploads, outbox } = context;
  if (!viewer) return;
  // Slashes and backslashes in the event's name become spaces, so "Été/Hiver" gives "Invités Été
  // Hiver.csv" and the name holds no path separator.
  const file = uploads.keep(
    {
      id: randomUUID(),
      originalName: `Invités ${gathering.name.replace(/[/\\]/g, " ")}.csv`,
      mimetype: "text/csv",
      type: "GATHERING_EXPORT",
      createdAt: now().toISOString(),
      companyId: gathering.hostId,
      userId: viewer.id,
    },
    new TextEncoder().encode(writeCsv(columns, participantsOf(context, gathering))),
  );
  outbox.send({
    to: viewer.email,
    subject: `Les invités de « ${gathering.name} »`,
    text: `Bonjour ${viewer.firstName}, la liste que vous avez demandée est prête.`,
    link: { path: file.path, label: "Télécharger la liste" },
  });
  notify(context, viewer.id, { type: "EXPORT_SUCCESS", authorId: gathering.hostId });
};

/** The list of an event's people takes a while; its link comes by mail. */
export const exportInvited = (backend: Backend) =>
  new Hono().post("/:gatheringId/export/invited-users", (c) => {
    const context = contextOf(backend, c);
    if (!context.viewer) return refuse(c, 401, "auth/login-required", "Sign in first");
    if (!context.isAdmin) return refuse(c, 403, "company/role-admin-required");
    try {
      const gathering = hostedEvent(context, c.req.param("gatheringId"));
      // The people are read when the callback runs, so the list shows who is invited then, not at
      // the time of the request.
      context.later(2000, () => writeExport(context, gathering));
    } catch (error) {
      if (!(error instanceof ApiError)) throw error;
      return refuse(c, 404, error.code);
    }
    return c.json({ success: true });
  });
