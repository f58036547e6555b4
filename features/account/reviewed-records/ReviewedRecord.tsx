/*
 * Draws a card with a record's title, subtitle and chip above its content. A new record stands
 * open under a plain heading; any other sits in an accordion of a single item. Header and content
 * are built once and placed in whichever of the two applies.
 */
import { useState, type ReactNode } from "react";
import { Accordion } from "../../../ui/controls/Accordion";
import { Card } from "../../../ui/controls/Card";
import { Text } from "../../../ui/text/Text";
import { takeFocus } from "../../../ui/takeFocus";

interface ReviewedRecordProps {
  title: ReactNode;
  subtitle: ReactNode;
  /** Where its review stands. */
  chip: ReactNode;
  /** One that is being written can't be folded away. */
  isNew?: boolean;
  /**
   * Read on the first render only, and without effect when isNew is set.
   */
  defaultOpen?: boolean;
  className?: string | undefined;
  children: ReactNode;
}

/**
 * The accordion tells its items apart by value, so the item and the default that opens it must use
 * the same one.
 */
const itsOnly = "record";

/** Something that administrators check: what it is and how it stands, its form folded below. */
export const ReviewedRecord = ({
  title,
  subtitle,
  chip,
  isNew = false,
  defaultOpen = false,
  className,
  children,
}: ReviewedRecordProps) => {
  // Kept from the first render: a defaultOpen that changes later neither opens nor folds a record
  // that the person may have folded or opened since.
  const [openAtFirst] = useState(defaultOpen ? itsOnly : "");
  const header = (
    <span className="flex min-w-0 flex-wrap items-center justify-between gap-x-4 gap-y-2">
      <span className="min-w-0">
        <Text as="span" type="subtitle" bold className="block wrap-anywhere">
          {title}
        </Text>
        <Text as="span" className="block font-normal text-neutral-medium">
          {subtitle}
        </Text>
      </span>
      {chip}
    </span>
  );
  // In the accordion it stays mounted while folded, so a form inside keeps what was typed.
  const content = <div className="mt-4 border-t border-neutral-lighter pt-5">{children}</div>;

  return (
    <Card className={className}>
      {isNew ? (
        <>
          <h3 ref={takeFocus} tabIndex={-1} className="outline-none">
            {header}
          </h3>
          {content}
        </>
      ) : (
        <Accordion type="single" collapsible defaultValue={openAtFirst}>
          <Accordion.Item value={itsOnly} className="border-0 py-0 md:border-0">
            <Accordion.Header>
              <Accordion.Trigger className="w-full gap-4" subClassName="min-w-0 grow">
                {header}
              </Accordion.Trigger>
            </Accordion.Header>
            <Accordion.Content keepMounted>{content}</Accordion.Content>
          </Accordion.Item>
        </Accordion>
      )}
    </Card>
  );
};
