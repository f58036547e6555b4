import type { AppMenuEntryFragment } from "../../core/graphql/RootIndex.generated";

/** An entry of the employees' menu; with elements of its own it is a folder. */
export interface MenuElement extends Omit<AppMenuEntryFragment, "__typename"> {
  elements?: MenuElement[];
  hidden?: boolean;
  onClick?: () => void;
  /** Opens in a new tab. */
  blank?: boolean;
}
