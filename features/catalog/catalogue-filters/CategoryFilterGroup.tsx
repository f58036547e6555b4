/*
 * Shows a category as a checkbox with three states, and its children as plain checkboxes under it.
 * It keeps no state: what is checked comes from activeIds, and each press goes to toggleCategory,
 * with the parent's id added when a child is pressed.
 */
import { Accordion } from "../../../ui/controls/Accordion";
import { Checkbox } from "../../../ui/forms/inputs/Checkbox";
import type { ToggleCategory } from "./useCatalogFilterActions";
import type { FilterCategory } from "./useCatalogFilters";

interface CategoryFilterGroupProps {
  category: FilterCategory;
  activeIds: readonly string[];
  toggleCategory: ToggleCategory;
}

/** A category with its sub-categories, each of which can be chosen by itself. */
export const CategoryFilterGroup = ({
  category: { id, name, iconUrl, children },
  activeIds,
  toggleCategory,
}: CategoryFilterGroupProps) => {
  // One active child is enough, and having all of them active still counts as partly: the category
  // shows a full check only when its own id is active and no child's is.
  const isPartly = children.some((child) => activeIds.includes(child.id));
  const isChosen = activeIds.includes(id);
  // The category reports from its state before the press: checked sends "remove", unchecked "add",
  // and partly "indeterminate". A child goes by the new value it is given. The item's value is the
  // category's id, which is what openIds has to contain.
  return (
    <Accordion.Item
      value={id}
      className="border-b border-neutral-lighter py-2 first:pt-0 last:border-b-0 last:pb-0"
    >
      <div className="flex items-center gap-2">
        <Checkbox
          checked={isPartly ? "indeterminate" : isChosen}
          onCheckedChange={() =>
            toggleCategory(id, isPartly ? "indeterminate" : isChosen ? "remove" : "add")
          }
          className="min-h-9 flex-1 items-center"
          label={
            <span className="flex items-center gap-2 font-semibold">
              {iconUrl && <img src={iconUrl} alt="" loading="lazy" className="size-6" />}
              {name}
            </span>
          }
        />
        {children.length > 0 && (
          <Accordion.Header>
            <Accordion.Trigger className="min-h-9 px-2">
              <span className="sr-only">{name}</span>
            </Accordion.Trigger>
          </Accordion.Header>
        )}
      </div>
      <Accordion.Content>
        <div className="flex flex-col pl-8">
          {children.map((child) => (
            <Checkbox
              key={child.id}
              checked={activeIds.includes(child.id)}
              onCheckedChange={(isAdded) =>
                toggleCategory(child.id, isAdded ? "add" : "remove", id)
              }
              label={child.name}
              className="min-h-9 items-center"
            />
          ))}
        </div>
      </Accordion.Content>
    </Accordion.Item>
  );
};
