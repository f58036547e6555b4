/*
 * Lays out sub-categories as wrapping chips, several of which can be selected at once.
 */
import { SubventionChip } from "./SubventionChip";

interface SubCategoryChipsProps {
  /** The ids of those that are chosen. */
  value: readonly string[];
  /**
   * Gets the id of the pressed chip whether it was selected or not, so the parent decides between
   * adding and removing.
   */
  onChange: (subCategoryId: string) => void;
  subCategories: readonly { id: string; name: string }[];
}

export const SubCategoryChips = ({ value, onChange, subCategories }: SubCategoryChipsProps) => (
  <div className="flex flex-wrap gap-3">
    {subCategories.map(({ id, name }) => (
      <SubventionChip
        key={id}
        label={name}
        selected={value.includes(id)}
        onClick={() => onChange(id)}
      />
    ))}
  </div>
);
