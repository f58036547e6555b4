/*
 * Turns names that companies choose into shown texts: each returned function looks a name up in
 * its own group of the account translations and falls back to a default, or to the name itself.
 */
import { useTranslation } from "react-i18next";

const files = "UserProof.fileDropper.label";

/** Texts of what companies name themselves: those we know are translated, others stay as they are. */
export const useProofTexts = () => {
  const { i18n } = useTranslation("account");
  // A name may contain a colon, which i18next would otherwise take for the end of a namespace.
  const options = { ns: "account", nsSeparator: false as const };
  const textOf = (group: string, otherwise?: string) => (name: string) => {
    const key = `components.${group}.${name}`;
    return i18n.exists(key, options) ? i18n.t(key, options) : (otherwise ?? name);
  };
  return {
    kindText: textOf("UserProof.prooftypes"),
    fieldText: textOf("ProofFormFieldComponent.field"),
    filesText: textOf(files, i18n.t(`components.${files}.default`, options)),
    reasonText: textOf("UserProof.rejectReason"),
    relationshipText: textOf("UserProof.beneficiary.relationship"),
    statusText: textOf("UserProof.beneficiary.status"),
  };
};
