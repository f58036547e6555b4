import { useEffect } from "react";
import type { DroppedFile } from "../../../ui/uploads/Base64MultiFilesDropper";
import type { BankAccountValues } from "./useBankAccountFormSchema";

interface Drafts {
  bankAccount?: BankAccountValues;
  papers?: DroppedFile[];
}

// In memory alone: bank details and identity papers must not reach the browser's storage.
let drafts: Drafts = {};

export const keepDraft = (changes: Drafts) => {
  drafts = { ...drafts, ...changes };
};
export const forgetDraft = (name: keyof Drafts) => {
  delete drafts[name];
};
export const draftOf = <Name extends keyof Drafts>(name: Name): Drafts[Name] => drafts[name];

const isBankAccountPage = () => /^\/account\/bank-account(\/|$)/.test(window.location.pathname);

/**
 * What is typed goes along when the window grows or shrinks and a section's own page becomes the tab,
 * or the other way round. It is forgotten with the last of these pages.
 */
export const useDraftsOfThesePages = () =>
  useEffect(
    () => () => {
      if (!isBankAccountPage()) drafts = {};
    },
    [],
  );
