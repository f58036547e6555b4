/*
 * Draws a title button and, under it, a box that folds away. The fold state is the component's own
 * unless the caller passes controledIsFolded; a press then only reports through the callback.
 * Props not used here go on to Box, while width sizes both the outer element and the box.
 */
import { Collapsible } from "@base-ui/react/collapsible";
import { useState, type ComponentType, type CSSProperties, type ReactNode, type Ref } from "react";
import { cn } from "../cn";
import { Box, type BoxProps } from "../controls/Box";
import { KitIcon, type KitIconName } from "../icons/KitIcon";
import { steps } from "../theme/palette";
import "./foldableBox.css";

interface FoldableBoxProps extends Pick<
  BoxProps,
  "type" | "opacity" | "height" | "width" | "shadowed" | "className"
> {
  /**
   * A string is wrapped in a styled h3 around the button; a component is rendered inside the
   * button with no heading added.
   */
  Title: string | ComponentType;
  children?: ReactNode;
  /**
   * Read only on the first render.
   */
  defaultUnfolded?: boolean;
  /** When given, the caller decides, and hears of presses by `onChangeIsFoleded`. */
  controledIsFolded?: boolean | undefined;
  /**
   * Not called while the box keeps its own state.
   */
  onChangeIsFoleded?: (isFolded: boolean) => void;
  foldIconType?: KitIconName;
  iconPlacement?: "left" | "right";
  titleSpacing?: string;
  /**
   * Set on the panel whether it is folded or not.
   */
  unFoldedOverflow?: CSSProperties["overflow"];
  /**
   * Goes on the outermost element, whereas className goes on the inner Box.
   */
  containerClassName?: string;
  /**
   * Reaches the icon, and only when that is on the right.
   */
  toggleClassName?: string;
  /** Reaches the title button. */
  ref?: Ref<HTMLButtonElement>;
}

/** A titled box whose content folds away. */
export const FoldableBox = ({
  Title,
  children,
  defaultUnfolded = false,
  controledIsFolded,
  onChangeIsFoleded,
  foldIconType = "ChevronUpDownOutline",
  iconPlacement = "right",
  titleSpacing = "mb-5",
  unFoldedOverflow = "hidden",
  containerClassName,
  toggleClassName,
  width,
  className,
  ref,
  ...boxProps
}: FoldableBoxProps) => {
  const [ownIsFolded, setOwnIsFolded] = useState(!defaultUnfolded);
  // Folded by the caller, it stays folded when the caller lets go.
  if (controledIsFolded && !ownIsFolded) setOwnIsFolded(true);
  // With ?? a caller's false counts and holds the box open; only a missing value falls back to the
  // own state.
  const isFolded = controledIsFolded ?? ownIsFolded;

  // The icon comes first in the markup in both cases; on the right it is only shown last, by the
  // reversed row.
  const isLeft = iconPlacement === "left";
  const button = (
    <Collapsible.Trigger
      ref={ref}
      className={cn(
        "flex w-full items-center text-left",
        isLeft ? "gap-6" : "flex-row-reverse justify-between md:gap-10",
        titleSpacing,
      )}
    >
      <KitIcon
        name={foldIconType}
        className={cn(
          "fold-icon shrink-0 text-neutral-dark",
          isLeft ? "fold-icon--left" : toggleClassName,
        )}
      />
      {typeof Title === "string" ? Title : <Title />}
    </Collapsible.Trigger>
  );

  return (
    <Collapsible.Root
      open={!isFolded}
      onOpenChange={(open) => {
        // "open" is the opposite of folded: pressing a folded box gives true, stored or reported
        // as false. Under a caller's control nothing moves until a new controledIsFolded arrives.
        if (controledIsFolded === undefined) setOwnIsFolded(!open);
        else onChangeIsFoleded?.(!open);
      }}
      className={cn("flex flex-col", containerClassName)}
      style={{ width: width === undefined ? "100%" : steps(width) }}
    >
      {typeof Title === "string" ? (
        <h3 className="text-body font-bold text-neutral-darkest">{button}</h3>
      ) : (
        button
      )}
      <Collapsible.Panel className="fold-panel" style={{ overflow: unFoldedOverflow }}>
        <Box width={width} {...boxProps} className={cn("justify-start", className)}>
          {children}
        </Box>
      </Collapsible.Panel>
    </Collapsible.Root>
  );
};
