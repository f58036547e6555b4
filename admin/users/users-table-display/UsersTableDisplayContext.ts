/*
 * Carries the choice of optional columns from its provider to the components that list, show or
 * toggle them. The hook is the way to read it, and fails loudly without a provider.
 */
import { createContext, useContext } from "react";
import type { DisplayMap, UsersTableDisplayField } from "./displayFields";

export interface UsersTableDisplay {
  /** All that can be shown, by label. */
  fields: UsersTableDisplayField[];
  /**
   * Keyed by field key; a key that is present means the column is shown.
   */
  displayMap: DisplayMap;
  /** The columns shown, in their order. */
  displayTable: UsersTableDisplayField[];
  toggleShowHideField: (field: UsersTableDisplayField) => void;
}

/**
 * Undefined stands for no provider, which the hook can tell from a provider with no columns shown.
 */
export const UsersTableDisplayContext = createContext<UsersTableDisplay | undefined>(undefined);

export const useUsersTableDisplay = (): UsersTableDisplay => {
  const value = useContext(UsersTableDisplayContext);
  if (!value) throw new Error("useUsersTableDisplay must be used within UsersTableDisplayContext");
  return value;
};
