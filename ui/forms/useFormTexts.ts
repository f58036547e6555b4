import { useTranslation } from "react-i18next";

/** The kit's own texts. Fields are usable before these are there: no form waits for a label. */
export const useFormTexts = () => useTranslation(["forms", "common"], { useSuspense: false }).t;
