/*
 * Gives access to the files of a request from a single small control. With fewer than two files it
 * is a plain link that opens in a new tab, and from two on it is a menu with one item per file.
 * Both share the same look and label, so the column stays even.
 */
import { useTranslation } from "react-i18next";
import { safeFileUrl } from "../../../core/links/safeUrl";
import { Button } from "../../../ui/controls/Button";
import { ButtonAnchor } from "../../../ui/controls/ButtonLink";
import { ActionsMenu } from "../../../ui/overlays/ActionsMenu";
import { openFile } from "../../../ui/overlays/openFile";
import type { RequestFile } from "./requestFile";

interface AdminUsersProofsTableDropdownProps {
  files: readonly RequestFile[];
}

/** The documents of one request: the only one opens at once. */
export const AdminUsersProofsTableDropdown = ({ files }: AdminUsersProofsTableDropdownProps) => {
  const { t } = useTranslation("adminUsers", {
    keyPrefix: "components.AdminUsersProofsTableDropdown",
  });
  // Zero is raised to 1, so a request without files uses the wording for one.
  const label = t("files", { count: files.length || 1 });
  const look = { variant: "stroke", color: "neutral", size: "small" } as const;
  // Covers none as well as one. Without a file the link keeps its place but is marked
  // `aria-disabled`; with one, `undefined` leaves that attribute out.
  if (files.length < 2)
    return (
      <ButtonAnchor
        {...look}
        iconOnly="DocOutline"
        aria-label={label}
        aria-disabled={files.length === 0 || undefined}
        href={safeFileUrl(files[0]?.url)}
        target="_blank"
        rel="noopener noreferrer"
      />
    );
  return (
    <ActionsMenu
      trigger={
        <Button {...look} aria-label={label} iconLeft="DocOutline" iconRight="ChevronDownOutline" />
      }
      items={files.map((file) => ({
        label: file.originalName ?? "",
        icon: "DownloadOutline",
        // A menu item is no link, so the file is opened by a call.
        onSelect: () => openFile(file),
      }))}
    />
  );
};
