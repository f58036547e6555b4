/*
 * Offers a company tree for selection, with a search field above it. The search text is kept here
 * and handed to the tree, while the chosen ids belong to the parent and come back through the
 * change callback.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { SearchInput } from "../../../ui/forms/inputs/SearchInput";
import { TreeSelector } from "../../../ui/forms/inputs/TreeSelector";
import type { TreeNode } from "../../../ui/forms/inputs/treeNodes";

interface CohortCriteriaSubsidiariesProps {
  /** The company, with those below it. */
  tree: TreeNode;
  /**
   * Names the tree for assistive technology; it isn't drawn as text here.
   */
  label: string;
  value: readonly string[];
  /**
   * Gets the full selection after each change, not the difference, as a new array that the caller
   * may keep.
   */
  onChange: (ids: string[]) => void;
}

/** Chooses among a company and its subsidiaries, which can be searched by name. */
export const CohortCriteriaSubsidiaries = ({
  tree,
  label,
  value,
  onChange,
}: CohortCriteriaSubsidiariesProps) => {
  const { t } = useTranslation("cohort");
  // Local, so the search is lost on unmounting, whereas the selection lives on with the parent.
  const [search, setSearch] = useState("");
  return (
    <>
      <SearchInput
        fullwidth
        placeholder={t("criteria.subsidiaries.content.input.placeholder")}
        onSearch={setSearch}
        className="my-2"
      />
      <TreeSelector
        aria-label={label}
        tree={tree}
        search={search}
        value={value}
        onChange={(ids) => onChange([...ids])}
        addAllLabel={t("criterias.subsidiary.treeSelect.addAll")}
        removeAllLabel={t("criterias.subsidiary.treeSelect.removeAll")}
        className="max-h-[min(50dvh,24rem)] overflow-y-auto"
      />
    </>
  );
};
