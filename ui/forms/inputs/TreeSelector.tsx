import { useState } from "react";
import { cn } from "../../cn";
import { stripAccents } from "../../../core/texts/stripAccents";
import { KitIcon } from "../../icons/KitIcon";
import { TextHighlighter } from "../../text/TextHighlighter";
import type { GroupControl } from "../binding";
import { useFormTexts } from "../useFormTexts";
import { Checkbox } from "./Checkbox";
import { isNamed, toggleValues, valuesUnder, type TreeNode } from "./treeNodes";

interface TreeSelectorProps extends GroupControl<readonly string[]> {
  tree: TreeNode;
  /** On the button that takes a node with all that is under it. */
  addAllLabel: string;
  removeAllLabel: string;
  /** Leaves only those in sight that are named so, with what is above them. */
  search?: string;
}

type BranchProps = Pick<
  TreeSelectorProps,
  "addAllLabel" | "removeAllLabel" | "disabled" | "search"
> & {
  node: TreeNode;
  chosen: readonly string[];
  onToggle: (values: readonly string[]) => void;
};

const Branch = ({ node, chosen, onToggle, ...props }: BranchProps) => {
  const t = useFormTexts();
  const [open, setOpen] = useState(true);
  const { addAllLabel, removeAllLabel, disabled = false, search = "" } = props;
  const { value, label } = node;
  const children = (node.children ?? []).filter((child) => isNamed(child, search));
  const checked = chosen.includes(value);
  const hasChildren = children.length > 0;

  return (
    <li>
      <div className="flex min-h-10 items-center gap-2">
        <Checkbox
          label={
            <TextHighlighter
              text={label}
              words={search.split(/\s+/).filter(Boolean)}
              normalise={stripAccents}
            />
          }
          checked={checked}
          disabled={disabled}
          onCheckedChange={() => onToggle([value])}
        />
        {hasChildren && (
          <>
            <button
              type="button"
              disabled={disabled}
              aria-label={`${checked ? removeAllLabel : addAllLabel} (${label})`}
              className="min-h-6 shrink-0 text-caption font-semibold text-primary-dark hover:underline"
              onClick={() => onToggle(valuesUnder(node))}
            >
              {checked ? removeAllLabel : addAllLabel}
            </button>
            <button
              type="button"
              className="input-button ml-auto mr-0"
              aria-expanded={open}
              aria-label={t("tree.toggle", { name: label })}
              onClick={() => setOpen(!open)}
            >
              <KitIcon
                name="ChevronDownOutline"
                size={16}
                className={cn("transition-[rotate]", !open && "-rotate-90")}
              />
            </button>
          </>
        )}
      </div>
      {hasChildren && open && (
        <ul className="ml-3 border-l border-neutral-lighter pl-4">
          {children.map((child) => (
            <Branch key={child.key} node={child} chosen={chosen} onToggle={onToggle} {...props} />
          ))}
        </ul>
      )}
    </li>
  );
};

/** Chooses nodes of a tree one by one, or each with all that is under it. */
export const TreeSelector = ({
  tree,
  value = [],
  onChange,
  addAllLabel,
  removeAllLabel,
  search = "",
  disabled = false,
  id,
  className,
  ...aria
}: TreeSelectorProps) => (
  <fieldset
    id={id}
    className={cn("w-full min-w-0", className)}
    aria-label={aria["aria-label"]}
    aria-labelledby={aria["aria-labelledby"]}
    aria-describedby={aria["aria-describedby"]}
  >
    <ul>
      <Branch
        node={tree}
        chosen={value}
        addAllLabel={addAllLabel}
        removeAllLabel={removeAllLabel}
        disabled={disabled}
        search={search}
        onToggle={(values) => onChange?.(toggleValues(value, values))}
      />
    </ul>
  </fieldset>
);
TreeSelector.bindsValue = true as const;
