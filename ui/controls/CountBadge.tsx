/*
 * Turns a count into the value of a Badge. With the default limit, 0 or less gives null, 42 stays
 * 42 and 120 becomes "99+". The position is passed on only when there are children for the badge
 * to sit on.
 */
import { Badge, type BadgeProps } from "./Badge";

export interface CountBadgeProps extends Pick<
  BadgeProps,
  "children" | "position" | "title" | "className"
> {
  count: number;
  /** Only tells that there is something. */
  dot?: boolean;
  /** Above it the badge shows "99+". */
  overflowCount?: number;
  color?: "primary" | "danger" | "inverse";
}

export const CountBadge = ({
  count,
  dot = false,
  overflowCount = 99,
  color = "danger",
  position = "cart",
  ...props
}: CountBadgeProps) => (
  <Badge
    value={count > 0 ? (count > overflowCount ? `${overflowCount}+` : count) : null}
    size={dot ? "small" : "medium"}
    style={color}
    isOutline={false}
    position={props.children ? position : undefined}
    {...props}
  />
);
