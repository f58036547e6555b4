/*
 * Sets a heading, with an optional explanation beside it, above a group of settings. The id goes
 * on the heading, not the section, so that a control can be labelled by it.
 */
import type { ReactNode } from "react";
import { Text } from "../../../ui/text/Text";

interface SettingsSectionProps {
  title: string;
  /** Explains the title. */
  help?: ReactNode;
  /** Of the title. */
  id?: string;
  children: ReactNode;
}

export const SettingsSection = ({ title, help, id, children }: SettingsSectionProps) => (
  <section className="flex flex-col gap-3">
    <div className="flex items-center gap-2">
      <Text type="heading-4" as="h2" {...(id && { id })}>
        {title}
      </Text>
      {help}
    </div>
    {children}
  </section>
);
