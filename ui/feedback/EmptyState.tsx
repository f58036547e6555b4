import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { FallbackImage } from "../pictures/FallbackImage";
import { RedBox } from "../pictures/pictures";
import { Text } from "../text/Text";

interface EmptyStateProps {
  title?: ReactNode;
  message?: ReactNode;
  imgSrc?: string;
  /** "page": the state is all that its page shows, with the page's heading. */
  size?: "small" | "medium" | "page";
  /** Usually a button, under the texts. */
  action?: ReactNode;
  children?: ReactNode;
  className?: string;
  wrapperClassName?: string;
  imgClassName?: string;
}

const sizes = {
  page: { picture: "size-28", title: "heading-1", as: "h1", message: "body", action: "mt-8" },
  medium: { picture: "size-16", title: "heading-3", as: "h2", message: "body", action: "mt-8" },
  small: { picture: "size-12", title: "heading-4", as: "h2", message: "note", action: "" },
} as const;

export const EmptyState = ({
  title,
  message,
  imgSrc = RedBox,
  size = "medium",
  action,
  children,
  className,
  wrapperClassName,
  imgClassName,
}: EmptyStateProps) => {
  const { t } = useTranslation("common");
  const look = sizes[size];
  return (
    <div className={cn("mx-auto flex justify-center gap-2 px-6", className)}>
      <div className={cn("flex flex-col items-center gap-8", wrapperClassName)}>
        <div className="flex flex-col items-center gap-2 text-center text-neutral-darkest">
          <div className={look.picture}>
            <FallbackImage
              src={imgSrc}
              // Beside words of its own, such as "paid", it must not be read as "no results".
              alt={title || message ? "" : t("emptyState.pictureDescription")}
              className={cn(look.picture, imgClassName)}
            />
          </div>
          <Text type={look.title} as={look.as} bold className="mt-2 max-w-[720px]">
            {title || t("emptyState.title")}
          </Text>
          <Text type={look.message} as="div" className="max-w-[480px] text-neutral-medium">
            {message || t("emptyState.message")}
          </Text>
          {action && <div className={look.action}>{action}</div>}
          {children}
        </div>
      </div>
    </div>
  );
};
