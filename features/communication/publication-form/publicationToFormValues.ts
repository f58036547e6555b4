import type { ProofFileKind } from "../../targeting/audience/proofFileKind";
import { usersFilterToCohort } from "../../targeting/audience/usersFilterToCohort";
import { toUploadItems } from "../content-form/attachments";
import type { PublicationFormPublicationFragment } from "./PublicationForm.generated";
import type { PublicationFormValues } from "./publicationFormSchema";

/** A stored post as its form holds it. */
export const publicationToFormValues = (
  {
    title,
    descriptionHTML,
    attachmentsPagination,
    cover,
    coverURL,
    cohort,
  }: PublicationFormPublicationFragment,
  proofFileKinds: readonly ProofFileKind[],
): PublicationFormValues => ({
  title,
  descriptionHTML: descriptionHTML ?? "",
  attachments: toUploadItems(attachmentsPagination),
  cover: cover && coverURL ? { id: cover.id, src: coverURL } : undefined,
  cohort: cohort
    ? usersFilterToCohort(cohort.query, cohort.metadata?.selectionMode ?? "ALL", proofFileKinds)
    : undefined,
});
