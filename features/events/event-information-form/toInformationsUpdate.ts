import type { GatheringUpdateInput } from "../../../core/graphql/types.generated";
import type { GatheringInformationsValues } from "../admin-event-service/gatheringEditFormValues";
import type { GatheringAdminEventUpdateInformationsGatheringFragment } from "./EventInformationForm.generated";
import type { GatheringInformationsDraft } from "./gatheringInformationsSchema";

type StoredEvent = GatheringAdminEventUpdateInformationsGatheringFragment;

export const eventToInformations = (event: StoredEvent): GatheringInformationsDraft => ({
  name: event.name,
  description: event.descriptionDelta,
  attachments: event.attachments.map(({ id, url, mimetype, originalName, size }) => ({
    id,
    src: url,
    mimeType: mimetype,
    name: originalName ?? "",
    size,
    status: "SUCCESS",
  })),
  cover: event.cover && { id: event.cover.id, src: event.cover.file.url },
  maxTicketCount: event.maxTicketCount,
  needContactInformation: event.mandatoriesContactInformations === "PHONE_CONTACT_EMAIL",
});

/** Only what was changed. */
export const toInformationsUpdate = (
  values: GatheringInformationsValues,
  changed: Partial<GatheringInformationsValues>,
): GatheringUpdateInput => ({
  ...("name" in changed && { name: values.name }),
  ...("description" in changed && { descriptionDelta: values.description }),
  ...("attachments" in changed && {
    attachmentIds: (values.attachments ?? []).map(({ id }) => id),
  }),
  ...("cover" in changed && { coverId: values.cover.id }),
  ...("maxTicketCount" in changed && { maxTicketCount: values.maxTicketCount ?? null }),
  // The box doesn't know of shipping addresses: untouched, it must not take them away.
  ...("needContactInformation" in changed && {
    mandatoriesContactInformations: values.needContactInformation ? "PHONE_CONTACT_EMAIL" : "NONE",
  }),
});
