import type { ReactNode } from "react";
import { cn } from "../../../ui/cn";
import { ButtonAnchor } from "../../../ui/controls/ButtonLink";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Avatar } from "../../../ui/pictures/Avatar";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { ContactContextMenu } from "./ContactContextMenu";
import type { ContactItemFragment } from "./PointsOfContact.generated";

interface ContactItemProps {
  contact: ContactItemFragment;
  /** Stands first in the row. */
  prefix?: ReactNode;
  /** What administrators do to a contact. */
  editableProps?: {
    onEdit: (contact: ContactItemFragment) => void;
    onDelete: (contactId: string) => void;
    onClickUp: (contactId: string) => void;
  };
  index: number;
}

const wideCell = "flex min-w-0 items-center gap-2 max-md:hidden";

/** One row of a list of contacts; phones have buttons that call and write. */
export const ContactItem = ({ contact, prefix, editableProps, index }: ContactItemProps) => {
  const { id, firstName, lastName, jobTitle, phone, email, picture } = contact;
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
      <div
        className={cn(
          "flex min-w-0 grow items-center gap-3 md:grid md:grid-cols-[5fr_3fr_5fr]",
          // Beside the buttons of all kinds, phones would have no room for the name.
          editableProps && "max-md:flex-wrap",
        )}
      >
        <div className={cn("min-w-0 grow", editableProps && "max-md:basis-full")}>
          <Text type="large" semibold className="truncate">
            {name}
          </Text>
          <Text type="caption" className="truncate text-neutral-medium">
            {jobTitle}
          </Text>
        </div>
        <div className={wideCell}>
          {phone && (
            <>
              <KitIcon name="PhoneOnCallOutline" size={16} className="shrink-0" />
              <span className="truncate">{phone}</span>
            </>
          )}
        </div>
        <div className={wideCell}>
          <KitIcon name="MailOutline" size={16} className="shrink-0" />
          <a href={`mailto:${email}`} className="truncate hover:text-primary-dark hover:underline">
            {email}
          </a>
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

export const ContactItemSkeleton = () => <Skeleton className="block h-20 rounded-xl" />;
