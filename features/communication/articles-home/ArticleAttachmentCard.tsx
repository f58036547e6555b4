/*
 * Shows one attachment as a button with a preview, its name, and a caption of extension and size;
 * a click opens the file. Images show themselves under an eye icon, other files a document icon.
 * The card can sit inside a link, so it keeps its clicks to itself while it is enabled.
 */
import { useTranslation } from "react-i18next";
import { formatFileSize } from "../../../core/texts/formatFileSize";
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import type { ArticleAttachmentCardFragment } from "./ArticlesHome.generated";
import { openAttachment } from "./openAttachment";

interface ArticleAttachmentCardProps {
  attachment: ArticleAttachmentCardFragment;
  /**
   * Sets `aria-disabled` and not `disabled`: the button can still be focused and clicked, and the
   * click handler has to refuse by itself.
   */
  downloadDisabled?: boolean;
}

/** What follows the last dot, or the whole name when it has none. */
const extensionOf = (name: string) => name.slice(name.lastIndexOf(".") + 1).toUpperCase();

/**
 * Looks for `image` in the type, so `image/png` gets a picture and `application/pdf` an icon. The
 * `alt` is empty because the file's name stands beside it.
 */
const Preview = ({ url, mimetype }: Pick<ArticleAttachmentCardFragment, "url" | "mimetype">) =>
  mimetype.includes("image") ? (
    <span className="relative grid place-items-center">
      <img src={url} alt="" loading="lazy" className="absolute inset-0 size-full object-cover" />
      <span className="relative grid size-7 place-items-center rounded-lg bg-neutral-darkest/60 text-white">
        <KitIcon name="EyeOnOutline" />
      </span>
    </span>
  ) : (
    <span className="grid place-items-center bg-neutral-lightest text-neutral-dark">
      <KitIcon name="DocOutline" />
    </span>
  );

/** A file that comes with an article or a post. */
export const ArticleAttachmentCard = ({
  attachment,
  downloadDisabled = false,
}: ArticleAttachmentCardProps) => {
  const { language } = useTranslation().i18n;
  // The extension is cut from this too: `plan.v2.pdf` gives `.PDF` in the caption. A missing name
  // counts as empty text.
  const name = attachment.originalName ?? "";
  return (
    <button
      type="button"
      aria-disabled={downloadDisabled || undefined}
      onClick={(event) => {
        // Returns before the event is stopped, so a click on a disabled card still reaches the
        // link around it.
        if (downloadDisabled) return;
        // What holds the card may be a link of its own.
        event.stopPropagation();
        // Stopping propagation silences handlers further up; this also keeps the browser from
        // following a surrounding link.
        event.preventDefault();
        void openAttachment(attachment);
      }}
      className={cn(
        "grid min-h-16 w-full min-w-0 grid-cols-[56px_minmax(0,1fr)] overflow-hidden rounded-lg border border-neutral-lighter bg-white text-left transition-shadow",
        downloadDisabled ? "cursor-default" : "hover:shadow-md",
      )}
    >
      <Preview {...attachment} />
      <span className="flex min-w-0 flex-col justify-center px-3 py-2">
        <Text as="span" semibold className="truncate">
          {name}
        </Text>
        <Text type="caption" as="span" className="truncate text-neutral-medium">
          {`.${extensionOf(name)} | ${formatFileSize(attachment.size, language)}`}
        </Text>
      </span>
    </button>
  );
};
