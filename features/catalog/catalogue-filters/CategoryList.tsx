/*
 * Lays the categories out in an accordion and holds which of them are open; the choice of filters
 * passes through untouched.
 */
import { useState } from "react";
import { Accordion } from "../../../ui/controls/Accordion";
import type { CategoriesFilterProps } from "./CategoriesFilter";
import { CategoryFilterGroup } from "./CategoryFilterGroup";

interface CategoryListProps extends CategoriesFilterProps {
  /** Of the categories that show their sub-categories from the start. */
  openIds?: string[];
}

const CategoryList = ({ openIds = [], categories, ...props }: CategoryListProps) => {
  // openIds counts on mount only: choosing a sub-category later neither opens nor closes a
  // category.
  const [open, setOpen] = useState(openIds);
  return (
    <Accordion type="multiple" value={open} onValueChange={setOpen}>
      {categories.map((category) => (
        <CategoryFilterGroup key={category.id} category={category} {...props} />
      ))}
    </Accordion>
  );
};

export default CategoryList;
