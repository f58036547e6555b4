/*
 * Draws a tinted box with a picture on the left and the caller's texts on the right. CSS
 * breakpoints alone decide what shows: title and message on wider screens, and on phones the
 * mobileMessage or, if there is none, the message.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { RedBox } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";

interface InlineEmptyStateProps {
  title: ReactNode;
  message: ReactNode;
  /** Takes the place of the message on phones, where the title doesn't show. */
  mobileMessage?: ReactNode;
  className?: string;
}

/** A row that is empty, in few words beside a picture. */
export const InlineEmptyState = ({
  title,
  message,
  mobileMessage,
  className,
}: InlineEmptyStateProps) => {
  const { t } = useTranslation("common");
  // With a mobileMessage both versions are in the document and one is hidden by its class. The
  // message is hidden on phones on that condition alone, or else the picture would stand there
  // without words.
  return (
    <div
      className={cn(
        "flex items-center gap-4 rounded-xl bg-neutral-lightest p-4 md:gap-6 md:p-6",
        className,
      )}
    >
      <img
        src={RedBox}
        alt={t("emptyState.pictureDescription")}
        className="size-14 shrink-0 xl:size-24"
      />
      <div className="flex min-w-0 flex-col gap-1">
        <Text type="heading-4" as="p" className="max-md:hidden">
          {title}
        </Text>
        <Text
          as="div"
          className={cn("whitespace-pre-line text-neutral-dark", mobileMessage && "max-md:hidden")}
        >
          {message}
        </Text>
        {mobileMessage && <Text className="text-neutral-dark md:hidden">{mobileMessage}</Text>}
      </div>
    </div>
  );
};
