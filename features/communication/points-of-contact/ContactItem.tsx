/*
 * Shows a contact as a row in two layouts that CSS alone switches: from the md width up, phone and
 * mail are written out as lines, and below it they shrink to icon buttons. Both are in the markup
 * at once, but the hidden one has no display, so screen readers don't meet the same address twice.
 * With editableProps the row ends in ContactContextMenu, whose callbacks are bound here to this
 * contact.
 */
import type { ReactNode } from "react";
import { cn } from "../../../ui/cn";
import { ButtonAnchor } from "../../../ui/controls/ButtonLink";
import { Avatar } from "../../../ui/pictures/Avatar";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { ContactContextMenu } from "./ContactContextMenu";
import { ContactLine } from "./ContactLine";
import { ContactPhone } from "./ContactPhone";
import type { ContactItemFragment } from "./PointsOfContact.generated";

interface ContactItemProps {
  contact: ContactItemFragment;
  /** Stands first in the row. */
  prefix?: ReactNode;
  /** What administrators do to a contact. */
  editableProps?: {
    /**
     * Gets the whole contact, where the other two get just its id.
     */
    onEdit: (contact: ContactItemFragment) => void;
    onDelete: (contactId: string) => void;
    onClickUp: (contactId: string) => void;
  };
  /**
   * Place in the list, from 0. The row uses it for the menu alone, to leave out the move up at 0.
   */
  index: number;
}

/** One row of a list of contacts; phones have buttons that call and write. */
export const ContactItem = ({ contact, prefix, editableProps, index }: ContactItemProps) => {
  const { id, firstName, lastName, jobTitle, phone, email, picture } = contact;
  // One string for the written name and for the label of the menu's button. The avatar's alt stays
  // empty because the name stands right beside it and would be read twice.
  const name = `${firstName} ${lastName}`;
  return (
    <div className="flex min-h-20 items-center gap-3 rounded-xl border border-neutral-lighter bg-white p-4">
      {prefix}
      <Avatar
        size="tiny"
        variant="rounded_md"
        imgUrl={picture?.file.url}
        alt=""
        firstName={firstName}
        lastName={lastName}
      />
      <div className="@container min-w-0 flex-1">
        <div
          className={cn(
            "flex items-center gap-3 md:grid md:gap-x-4 md:gap-y-1 @md:grid-cols-[1fr_minmax(15rem,50%)]",
            // Beside the buttons of all kinds, phones would have no room for the name.
            editableProps && "max-md:flex-wrap",
          )}
        >
          <div className={cn("min-w-0 grow", editableProps && "max-md:basis-full")}>
            <Text type="large" semibold className="wrap-break-word">
              {name}
            </Text>
            <Text type="caption" className="wrap-break-word text-neutral-medium">
              {jobTitle}
            </Text>
          </div>
          <div className="min-w-0 max-md:hidden">
            {phone && <ContactPhone phone={phone} orText />}
            <ContactLine icon="MailOutline" href={`mailto:${email}`} text={email} />
          </div>
          {phone && (
            <ButtonAnchor
              href={`tel:${phone}`}
              variant="stroke"
              color="neutral"
              iconOnly="PhoneOnCallOutline"
              aria-label={phone}
              className="shrink-0 md:hidden"
            />
          )}
          <ButtonAnchor
            href={`mailto:${email}`}
            iconOnly="MailOutline"
            aria-label={email}
            className="shrink-0 md:hidden"
          />
        </div>
      </div>
      {editableProps && (
        <ContactContextMenu
          name={name}
          index={index}
          onClickEdit={() => editableProps.onEdit(contact)}
          onClickDelete={() => editableProps.onDelete(id)}
          onClickUp={() => editableProps.onClickUp(id)}
        />
      )}
    </div>
  );
};

/**
 * The height equals the min-h-20 of a row, so the list hardly moves when contacts take the
 * skeletons' places.
 */
export const ContactItemSkeleton = () => <Skeleton className="block h-20 rounded-xl" />;
