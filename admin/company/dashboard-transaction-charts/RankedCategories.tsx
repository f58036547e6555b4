/*
 * Lists categories with their share of a total. The palette's length decides how many get a
 * numbered place of their own; the rest are summed in one last numbered row and then listed singly
 * below. Nothing is sorted here, so the caller's order is the ranking.
 */
import { useFormatPercent } from "../../../core/money/useFormatPercent";
import { Text } from "../../../ui/text/Text";
import { shareOf } from "../dashboard-donut-chart/shareOf";
import { GraphLegendItem } from "../dashboard-donut-chart/GraphLegendItem";

export interface RankedCategory {
  id: string;
  name: string;
  /**
   * A click count or an amount of money, in the same unit as the total.
   */
  value: number;
}

interface RankedCategoriesProps {
  /** The largest first. */
  categories: RankedCategory[];
  /**
   * What each share is measured against. It isn't computed from the categories, so it has to cover
   * the same filter as they do.
   */
  total: number;
  /** The last colour is that of the others. */
  palette: readonly string[];
  othersLabel: string;
  /** Shows the values beside their shares. */
  withValues?: boolean;
}

/** All categories with their shares: the first by place, the others together and one by one. */
export const RankedCategories = ({
  categories,
  total,
  palette,
  othersLabel,
  withValues = false,
}: RankedCategoriesProps) => {
  const formatPercent = useFormatPercent();
  // One colour is kept for the others: four colours give three places, six give five. The palette
  // needs at least one colour, as a count of -1 would make both slices work from the end of the
  // list.
  const places = palette.length - 1;
  const others = categories.slice(places);
  const first = categories.slice(0, places);
  // The summed row exists only if something is left over. With six colours and seven categories,
  // five keep their places and the last two, say 4 and 3, become a sixth row of 7 in the last
  // colour. With exactly five categories there is no such row and the last colour stays unused.
  const ranked = others.length
    ? [
        ...first,
        {
          id: "others",
          name: othersLabel,
          value: others.reduce((sum, { value }) => sum + value, 0),
        },
      ]
    : first;
  return (
    <div className="flex w-full flex-col gap-4 md:w-72 md:shrink-0">
      <ol className="flex flex-col gap-4">
        {ranked.map(({ id, name, value }, i) => (
          <li key={id} className="flex items-center gap-4">
            <Text type="subtitle" as="span" bold className="w-4 text-neutral-medium">
              {i + 1}
            </Text>
            <GraphLegendItem
              color={palette[i] ?? ""}
              label={name}
              value={formatPercent(shareOf(value, total))}
              subValue={withValues ? String(value) : undefined}
            />
          </li>
        ))}
      </ol>
      {others.length > 0 && (
        <ul className="ml-8 flex flex-col gap-2 border-l border-neutral-light pl-4">
          {others.map(({ id, name, value }) => (
            <li key={id} className="flex justify-between gap-3 text-caption">
              <span className="text-neutral-medium">{name}</span>
              <span className="shrink-0 font-semibold tabular-nums">
                {formatPercent(shareOf(value, total))}
                {withValues && ` - ${value}`}
              </span>
            </li>
          ))}
        </ul>
      )}
    </div>
  );
};
