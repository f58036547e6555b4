import { Link } from "@tanstack/react-router";
import type { ReactNode } from "react";
import { cn } from "../../../ui/cn";
import type { PublicationCardTargetFragment } from "./PublicationCard.generated";

interface PublicationCardLinkProps {
  target: PublicationCardTargetFragment | null;
  onClick: () => void;
  isUserMode: boolean;
  isHighlighted: boolean;
  /** The element that names the card. */
  titleId: string;
  children: ReactNode;
}

/**
 * The frame of a card. The link lies under its contents, so that buttons and links in them, which
 * stand above it, never open the card.
 */
export const PublicationCardLink = ({
  target,
  onClick,
  isUserMode,
  isHighlighted,
  titleId,
  children,
}: PublicationCardLinkProps) => {
  const link = { "aria-labelledby": titleId, onClick, className: "absolute inset-0 rounded-xl" };
  return (
    <article
      aria-labelledby={titleId}
      className={cn(
        "relative flex flex-col gap-4 rounded-xl border bg-white p-4 transition-shadow has-[>a]:hover:shadow-md md:p-6",
        isHighlighted ? "border-yellow" : "border-neutral-lighter",
      )}
    >
      {target?.__typename === "Article" && (
        <Link
          to={isUserMode ? "/home/articles/$articleId" : "/admin/relation/articles/$articleId"}
          params={{ articleId: target.id }}
          {...link}
        />
      )}
      {target?.__typename === "CompanyDocument" && target.parent && (
        <Link
          to={isUserMode ? "/home/documents/$folderId" : "/admin/relation/documents/$folderId"}
          params={{ folderId: target.parent.id }}
          {...link}
        />
      )}
      {children}
    </article>
  );
};
