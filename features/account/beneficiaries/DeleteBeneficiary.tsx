/*
 * Offers a button that opens a confirmation dialog, and on confirmation deletes the beneficiary.
 * The mutation runs through settleUnanswered together with a check on the cached list. Then the
 * list is read again and the page scrolls to its top. Failure and success are told to the dialog
 * by the value that the confirm handler returns.
 */
import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { settleUnanswered } from "../../../core/graphql/settleUnanswered";
import { toast } from "../../../core/notices/toasts";
import { Button } from "../../../ui/controls/Button";
import { AlertDialog } from "../../../ui/overlays/AlertDialog";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { readAgain } from "../reviewed-records/readAgain";
import {
  useDeleteBeneficiaryMutation,
  type BeneficiaryFormFragment,
} from "./Beneficiaries.generated";
import { knownBeneficiaries } from "./knownBeneficiaries";

interface DeleteBeneficiaryProps {
  beneficiary: BeneficiaryFormFragment;
  /**
   * Changes the look and wording of the button alone: a neutral "cancelRequest" while under
   * review, a red "delete" with an icon otherwise. The dialog and the mutation are the same for
   * both.
   */
  isPending: boolean;
}

/** Takes a declaration back, or a beneficiary out, once the person has confirmed it. */
export const DeleteBeneficiary = ({
  beneficiary: { id: beneficiaryId, firstName, lastName },
  isPending,
}: DeleteBeneficiaryProps) => {
  // Shares its prefix with the form, so the cancel and error texts come from the same place.
  const { t } = useTranslation("account", { keyPrefix: "components.beneficiaryForm" });
  const client = useApolloClient();
  const [remove] = useDeleteBeneficiaryMutation();
  const [isAsking, setIsAsking] = useState(false);
  const name = `${firstName} ${lastName}`;

  // Resolves to false when the deletion failed and to true when it went through; the dialog
  // receives this as the result of onConfirm.
  const confirm = async () => {
    try {
      // The second function tells from the cache whether the beneficiary is gone. An empty list
      // counts as gone, because every is true for no items. When the list isn't in the cache the
      // result is undefined, which is not a confirmation.
      await settleUnanswered(
        () => remove({ variables: { beneficiaryId } }),
        () => knownBeneficiaries(client)?.every(({ id }) => id !== beneficiaryId),
      );
    } catch {
      toast.error(t("errors.default"));
      return false;
    }
    // Placed after the try block, so trouble while reading the list does not bring up the message
    // that the deletion failed.
    await readAgain(client, "ViewerBeneficiaries");
    // The list is shorter: what is left of it would stand above a phone's screen.
    window.scrollTo({ top: 0 });
    return true;
  };

  return (
    <>
      <Button
        variant="stroke"
        color={isPending ? "neutral" : "danger"}
        iconLeft={isPending ? undefined : "TrashOutline"}
        onClick={() => setIsAsking(true)}
      >
        {t(isPending ? "cancelRequest" : "delete")}
      </Button>
      <AlertDialog
        opened={isAsking}
        onOpenChange={setIsAsking}
        title={t("deletion.title")}
        description={t("deletion.description", { name })}
        descriptionHidden
        confirmText={t("delete")}
        cancelText={t("cancel")}
        destructive
        onConfirm={confirm}
      >
        <Text as="div">
          <Translation
            i18nKey="account:components.beneficiaryForm.deletion.content"
            values={{ name }}
            components={{ 1: <strong /> }}
          />
        </Text>
      </AlertDialog>
    </>
  );
};
