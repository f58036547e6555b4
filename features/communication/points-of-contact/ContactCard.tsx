/*
 * Lays out one contact as a card: avatar, name and job title above a rule, phone and mail below
 * it. The contact goes whole to ContactCardAvatar, which finds the picture by its __typename,
 * while the phone goes to ContactPhone, which decides by itself whether there is a number to show.
 * The skeleton is built from the same two class strings as the card, so a change to either string
 * reaches both, and it hangs on the component as ContactCard.Skeleton.
 */
import { cn } from "../../../ui/cn";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { ContactCardAvatar } from "./ContactCardAvatar";
import { ContactLine } from "./ContactLine";
import { ContactPhone } from "./ContactPhone";
import type { ContactCardFragment } from "./PointsOfContact.generated";

interface ContactCardProps {
  contact: ContactCardFragment;
  className?: string;
}

const frame =
  "flex min-w-0 flex-col gap-3 rounded-xl border border-neutral-lighter bg-white p-4 shadow-sm";
/**
 * The minimum height holds the block's size when there is no phone line, or none yet because
 * ContactPhone is still reading the number.
 */
const lines = "flex min-h-18 flex-col gap-1 border-t border-neutral-lighter pt-2";

/** Who it is, and how to reach them. */
export const ContactCard = ({ contact, className }: ContactCardProps) => {
  // A phone that can't be read as a number leaves just the mail line, since ContactPhone gets no
  // orText here. An empty phone or job title adds nothing.
  const { firstName, lastName, jobTitle, phone, email } = contact;
  return (
    <article className={cn(frame, className)}>
      <div className="flex min-h-12 items-center gap-3">
        <ContactCardAvatar user={contact} />
        <div className="min-w-0">
          <Text type="subtitle" as="h3" bold className="wrap-break-word">
            {`${firstName} ${lastName}`}
          </Text>
          {jobTitle && (
            <Text type="caption" className="wrap-break-word text-neutral-medium">
              {jobTitle}
            </Text>
          )}
        </div>
      </div>
      <div className={lines}>
        {phone && <ContactPhone phone={phone} />}
        <ContactLine icon="MailOutline" href={`mailto:${email}`} text={email} />
      </div>
    </article>
  );
};

const CardSkeleton = () => (
  <div className={frame}>
    <div className="flex min-h-12 items-center gap-3">
      <Skeleton.Avatar className="size-11 h-11 w-11" />
      <div className="grow">
        <Skeleton.Typography type="subtitle" rows={[60]} />
        <Skeleton.Typography type="caption" rows={[40]} />
      </div>
    </div>
    <div className={lines}>
      <Skeleton.Typography rows={[50, 70]} />
    </div>
  </div>
);
ContactCard.Skeleton = CardSkeleton;
