import { Link, type LinkProps } from "@tanstack/react-router";
import { Fragment, type ComponentProps, type ReactNode } from "react";
import { cn } from "../cn";
import { KitIcon } from "../icons/KitIcon";
import { Text } from "../text/Text";

export interface BreadcrumbItem {
  label: ReactNode;
  /** A parent page; the current page has none. */
  link?: LinkProps;
}

interface BreadcrumbNavProps {
  breadcrumb?: readonly BreadcrumbItem[] | null;
  className?: string;
}

// Readable on the cover picture that some pages are laid over.
const overCover = "group-has-[.cover]:text-white";

const BreadcrumbSeparator = ({ children, className, ...props }: ComponentProps<"li">) => (
  <li
    role="presentation"
    aria-hidden="true"
    className={cn("text-neutral-medium", overCover, className)}
    {...props}
  >
    {children ?? <KitIcon name="ChevronRightOutline" />}
  </li>
);

const ParentPage = ({ label, link }: Required<BreadcrumbItem>) => (
  <Text
    as="span"
    className={cn("text-neutral-dark hover:text-neutral-darkest hover:underline", overCover)}
  >
    <Link {...link}>{label}</Link>
  </Text>
);

const CurrentPage = ({ label }: BreadcrumbItem) => (
  <Text
    as="span"
    bold
    // A link that leads nowhere.
    role="link"
    aria-disabled="true"
    aria-current="page"
    className={cn("text-neutral-darkest", overCover)}
  >
    {label}
  </Text>
);

/** The trail of parent pages above a detail page. */
export const BreadcrumbNav = ({ breadcrumb, className }: BreadcrumbNavProps) => {
  if (!breadcrumb?.length) return null;
  return (
    <nav aria-label="breadcrumb" className={cn(className, "mb-4")}>
      <ol className="flex flex-wrap items-center gap-1.5 text-caption wrap-break-word text-neutral-medium sm:gap-2.5">
        {breadcrumb.map(({ label, link }, index) => (
          // eslint-disable-next-line react/no-array-index-key -- an item has no identity but its place
          <Fragment key={index}>
            <li className="inline-flex min-w-0 items-center gap-1.5">
              {link ? <ParentPage label={label} link={link} /> : <CurrentPage label={label} />}
            </li>
            {link && <BreadcrumbSeparator />}
          </Fragment>
        ))}
      </ol>
    </nav>
  );
};
