/*
 * Draws a section of the wallet in two shapes: a card with its content in wide windows, a mere
 * link on phones. The route behind linkTo is then what shows the content.
 */
import type { ReactNode } from "react";
import { Card } from "../../../ui/controls/Card";
import { Divider } from "../../../ui/controls/Divider";
import { Tag, type TagColor } from "../../../ui/controls/Tag";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { Text } from "../../../ui/text/Text";
import { BankAccountSectionLink } from "./BankAccountSectionLink";

interface BankAccountSectionProps {
  title: string;
  /**
   * Undefined while the state is not known yet; the section then shows no tag.
   */
  chip: { color: TagColor; label: string } | undefined;
  linkTo: "/account/bank-account/iban" | "/account/bank-account/kyc";
  children: ReactNode;
}

/** A part of the wallet, which has a page of its own on phones. */
export const BankAccountSection = ({ title, chip, linkTo, children }: BankAccountSectionProps) => {
  const isWide = useMediaWidth("tablet");
  const state = chip?.label && (
    <Tag color={chip.color} className="shrink-0">
      {chip.label}
    </Tag>
  );
  // The children are not rendered here, so a form inside them is unmounted when the window becomes
  // narrow, and what it holds survives only as a draft.
  if (!isWide)
    return (
      <BankAccountSectionLink
        linkTo={linkTo}
        chip={state}
        title={
          <Text as="span" type="heading-3">
            {title}
          </Text>
        }
      />
    );
  return (
    <Card>
      <div className="flex items-center justify-between gap-3">
        <Text type="heading-4" as="h3">
          {title}
        </Text>
        {state}
      </div>
      <Divider top={4} bottom={5} />
      {children}
    </Card>
  );
};
