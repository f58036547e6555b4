/*
 * Supplies the layout shared by a member's profile forms: a titled card for a group of fields, and
 * the row of buttons that ends the form.
 */
import type { ReactNode } from "react";
import { Card } from "../../../ui/controls/Card";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { Text } from "../../../ui/text/Text";

interface ProfileSectionProps {
  title: string;
  children: ReactNode;
}

/** Some fields of a member under a heading. */
export const ProfileSection = ({ title, children }: ProfileSectionProps) => (
  <Card className="flex flex-col gap-5">
    <Text type="heading-3" as="h3">
      {title}
    </Text>
    {children}
  </Card>
);

interface ProfileActionsProps {
  cancel: string;
  save: string;
}

/**
 * Cancelling is a link to the dashboard, so it leaves the page and resets nothing itself. The
 * submit button is given no handler here: what saving does is up to the form around it.
 */
export const ProfileActions = ({ cancel, save }: ProfileActionsProps) => (
  <div className="grid grid-cols-2 gap-3 sm:flex sm:justify-end">
    <ButtonLink to="/admin/users/dashboard" variant="stroke" color="neutral">
      {cancel}
    </ButtonLink>
    <SubmitButton>{save}</SubmitButton>
  </div>
);
