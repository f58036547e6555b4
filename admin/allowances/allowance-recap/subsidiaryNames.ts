import {
  isNode,
  type CompanyNode,
} from "../../../features/targeting/membership-criteria/companyTree";

/** The chosen companies by name, each before those below it. */
export const subsidiaryNames = (
  ids: readonly string[] | null | undefined,
  node: CompanyNode | null | undefined,
): string => {
  if (!ids?.length || !node) return "";
  return [
    ids.includes(node.id) ? node.name : "",
    ...node.subsidiaries.filter(isNode).map((child) => subsidiaryNames(ids, child)),
  ]
    .filter(Boolean)
    .join(", ");
};
