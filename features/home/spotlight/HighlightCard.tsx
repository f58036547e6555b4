/*
 * Draws the tall picture card that the spotlight cards share, with title and kind over a picture.
 * Whoever uses it decides by onClick which element it becomes: a button that acts by itself, or a
 * span for a link around it.
 */
import { cn } from "../../../ui/cn";
import { KitIcon, type KitIconName } from "../../../ui/icons/KitIcon";
import { FallbackImage } from "../../../ui/pictures/FallbackImage";
import { WordsOnPicture } from "../../../ui/pictures/WordsOnPicture";
import { Text } from "../../../ui/text/Text";

export interface HighlightCardProps {
  title: string;
  picture?: string | null;
  type: { icon: KitIconName; name: string };
  /** Makes the card a button; without it, it stands in a link. */
  onClick?: (() => void) | undefined;
  isBusy?: boolean;
  className?: string | undefined;
}

/**
 * Exported because HomeSkeleton draws its placeholders at this size.
 */
export const highlightCardSize = "h-[250px] w-[150px] rounded-xl lg:h-[360px] lg:w-[280px]";

export const HighlightCard = ({
  title,
  picture,
  type,
  onClick,
  isBusy = false,
  className,
}: HighlightCardProps) => {
  const classes = cn(
    "relative block overflow-hidden bg-neutral-lighter text-left transition-shadow hover:shadow-lg",
    "[&_img]:transition-[scale] [&_img]:duration-500 hover:[&_img]:scale-104",
    highlightCardSize,
    className,
  );
  // Both forms below share this content. Its texts are set as spans, since neither a button nor a
  // span may hold headings or paragraphs.
  const content = (
    <>
      <FallbackImage src={picture} className="size-full" />
      <WordsOnPicture className="flex flex-col gap-1.5 px-3 pb-3 lg:px-5 lg:pb-4">
        <Text as="span" semibold className="line-clamp-2 lg:heading-4">
          {title}
        </Text>
        <Text type="caption" as="span" className="flex items-center gap-1.5">
          <KitIcon name={type.icon} />
          {type.name}
        </Text>
      </WordsOnPicture>
    </>
  );
  // isBusy reaches the button form alone, and doesn't disable it. False becomes undefined, so the
  // attribute is left out.
  return onClick ? (
    <button type="button" aria-busy={isBusy || undefined} onClick={onClick} className={classes}>
      {content}
    </button>
  ) : (
    <span className={classes}>{content}</span>
  );
};
