import type { ReactNode, Ref } from "react";
import { FoldableBox } from "../collapsibles/FoldableBox";
import { Text } from "../text/Text";

interface FoldableCellProps {
  value: ReactNode;
  isFolded?: boolean;
  children: ReactNode;
  /** Reaches the box's title: pressing it folds or unfolds the row's content. */
  ref?: Ref<HTMLButtonElement>;
}

export const FoldableCell = ({ value, isFolded, children, ref }: FoldableCellProps) => {
  // oxlint-disable-next-line react/no-unstable-nested-components -- a text has no state to lose
  const Title = () => (
    <Text as="span" bold className="text-left">
      {value}
    </Text>
  );
  return (
    <FoldableBox
      ref={ref}
      Title={Title}
      controledIsFolded={isFolded}
      iconPlacement="left"
      titleSpacing="mb-0"
    >
      {children}
    </FoldableBox>
  );
};
