/*
 * Returns the submit handler of the beneficiary form. Values first pass through the correction
 * step, then become an API input, with days as dates and proofs as ids. An existing beneficiary is
 * updated by id; a new one goes through useDraftOnce, which is given one function to create and
 * one to amend. Known API errors become a toast or the duplicate callback. After success come a
 * toast, a fresh read of the list and the caller's callback, in that order.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { toDate } from "../../../core/dates/dates";
import { matchApiError } from "../../../core/errors/matchApiError";
import type { BeneficiaryCreateInput } from "../../../core/graphql/types.generated";
import { settleUnanswered } from "../../../core/graphql/settleUnanswered";
import { useDraftOnce } from "../../../core/graphql/useDraftOnce";
import { toast } from "../../../core/notices/toasts";
import { useAuthenticatedUser } from "../../../frame/layout/AuthenticatedLayoutContext";
import { useCorrection } from "../../../ui/forms/useCorrection";
import type { SchemaForm } from "../../../ui/forms/useSchemaForm";
import { readAgain } from "../reviewed-records/readAgain";
import { knownBeneficiaries } from "./knownBeneficiaries";
import {
  useCreateBeneficiaryMutation,
  useUpdateBeneficiaryMutation,
  ViewerBeneficiariesDocument,
} from "./Beneficiaries.generated";
import {
  formatBeneficiaryAsFormDefaultValues,
  type BeneficiaryFormValues,
} from "./beneficiaryFormSchema";

/**
 * The starting values differ from the validated ones in that the relationship may still be an
 * empty string.
 */
type EmptyForm = ReturnType<typeof formatBeneficiaryAsFormDefaultValues>;

interface Outcomes {
  onDuplicate: () => void;
  onSuccess: (() => void) | undefined;
}

/** Declares a beneficiary, or corrects the one with that id. */
export const useSaveBeneficiary = (
  form: SchemaForm<EmptyForm, unknown, BeneficiaryFormValues>,
  beneficiaryId: string | undefined,
  { onDuplicate, onSuccess }: Outcomes,
) => {
  const { t } = useTranslation("account", { keyPrefix: "components.beneficiaryForm" });
  const { id: userId } = useAuthenticatedUser();
  const client = useApolloClient();
  const [create] = useCreateBeneficiaryMutation();
  const [update] = useUpdateBeneficiaryMutation();

  // Goes past the cache to get the beneficiary as the server has it now, in the shape of the
  // form's values. Gives undefined when the id is not in the answer.
  const read = async () => {
    const { data } = await client.query({
      query: ViewerBeneficiariesDocument,
      fetchPolicy: "no-cache",
    });
    const all = data?.viewer?.beneficiariesPagination.nodes;
    const stored = all?.find(({ id }) => id === beneficiaryId);
    return stored && formatBeneficiaryAsFormDefaultValues(stored);
  };
  // A new beneficiary has nothing stored to compare with, so no reader is passed.
  const correct = useCorrection(form, beneficiaryId ? read : undefined);

  // An answer without a payload counts as a failure: the throw lands in the handler's catch
  // instead of leading to a success message. The id is returned for useDraftOnce, whose second
  // function receives one to amend.
  const declare = async (input: BeneficiaryCreateInput) => {
    const { data } = await create({ variables: { userId, input } });
    if (!data?.beneficiaryCreate) throw new Error("No beneficiary came back");
    return data.beneficiaryCreate.beneficiary.id;
  };
  /** `hadUnionDate`: null, and not nothing, takes away a day that was there. */
  const change = (
    id: string,
    { relationship: _fixed, ...input }: BeneficiaryCreateInput,
    hadUnionDate: boolean,
  ) =>
    update({
      variables: {
        beneficiaryId: id,
        input: { ...(hadUnionDate && { unionDate: null }), ...input },
      },
    });
  const { store } = useDraftOnce(declare, async (id, declaration: BeneficiaryCreateInput, held) =>
    // A child's declaration can't become a partner's: the first is in the list, to be taken back.
    declaration.relationship === held.relationship
      ? change(id, declaration, Boolean(held.unionDate))
      : declare(declaration),
  );

  // changed holds the fields that differ; here it matters by which keys it has.
  return async (values: BeneficiaryFormValues, changed: Partial<BeneficiaryFormValues>) => {
    try {
      // Whoever was rejected may be handed in again as they are.
      const correction = await correct(values, changed);
      // Without a correction there is nothing to send, and the handler ends with no toast and no
      // callback.
      if (!correction) return;
      // These are set apart because they need converting; the names and the relationship go
      // through as they are. A union date is added for a PARTNER alone, and only if it isn't
      // empty.
      const { birthdate, proofIds, unionDate, ...others } = correction;
      const declaration = {
        ...others,
        birthDate: toDate(birthdate),
        ...(others.relationship === "PARTNER" && unionDate && { unionDate: toDate(unionDate) }),
        proofIds: proofIds.map(({ id }) => id),
      };
      if (beneficiaryId) {
        // A touched union date puts null in the input first, and a date in the declaration then
        // overrides it. Cleared, the input keeps unionDate: null; replaced, it carries the new
        // date; untouched, no null is added.
        await settleUnanswered(
          () => change(beneficiaryId, declaration, "unionDate" in changed),
          () =>
            knownBeneficiaries(client)?.some(
              ({ id, status }) => id === beneficiaryId && status === "PENDING",
            ),
        );
      } else await store(declaration);
    } catch (error) {
      // Returns a function, so that matchApiError can be given one handler per code and no toast
      // appears until a handler is called.
      const show = (name: string) => () => toast.error(t(`errors.${name}`));
      matchApiError(error, {
        "beneficiary/proofs-required": show("proofsRequired"),
        "beneficiary/concurrent-partner": show("concurrentPartner"),
        "beneficiary/duplicate-beneficiary": onDuplicate,
        default: show("default"),
      });
      // Leaves before the success message and onSuccess, so the caller doesn't treat the form as
      // done.
      return;
    }
    toast.success(t(beneficiaryId ? "success.updated" : "success.created"));
    await readAgain(client, "ViewerBeneficiaries");
    // Comes last, so the caller finds the list already read again.
    onSuccess?.();
  };
};
