import { cn } from "../../../ui/cn";
import { Text, type TextProps } from "../../../ui/text/Text";

/** The small grey title over one fact of a request. */
export const ReimbursementLegend = ({ className, ...props }: TextProps) => (
  <Text
    type="caption"
    as="h3"
    semibold
    className={cn("text-neutral-medium uppercase", className)}
    {...props}
  />
);
