/*
 * Draws a button with an icon, a name and a decorative shape cut out of a background picture. The
 * picture serves as a mask over a coloured area, so its own colours do not show. Its address is
 * quoted with JSON.stringify, which keeps brackets or spaces in it from ending the CSS url early.
 */
import { Text } from "../../../ui/text/Text";

interface PopularCategoryTileProps {
  onClick: () => void;
  /**
   * With null or an empty string no image is drawn, and the name starts at the left.
   */
  iconUrl: string | null;
  categoryName: string;
  backgroundImageUrl: string | null;
}

/** The picture is a shape only, in the company's colour; it gives way to the name. */
export const PopularCategoryTile = ({
  onClick,
  iconUrl,
  categoryName,
  backgroundImageUrl,
}: PopularCategoryTileProps) => (
  <button
    type="button"
    onClick={onClick}
    className="group flex h-16 min-w-0 items-center gap-3 overflow-hidden rounded-xl border border-neutral-lighter bg-white px-4 text-left shadow-sm transition-shadow hover:shadow-md lg:h-20"
  >
    {iconUrl && <img src={iconUrl} alt="" className="size-12 shrink-0 object-contain" />}
    <Text as="span" bold className="line-clamp-3 min-w-min shrink-0 grow basis-22 leading-tight">
      {categoryName}
    </Text>
    {backgroundImageUrl && (
      <span
        aria-hidden
        className="-mr-4 -ml-3 w-24 self-stretch bg-primary-lighter/50 transition-colors group-hover:bg-primary-lighter"
        style={{ mask: `url(${JSON.stringify(backgroundImageUrl)}) center / contain no-repeat` }}
      />
    )}
  </button>
);
