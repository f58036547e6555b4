/*
 * Fetches the stock and passes it to PictureSelect as options, with the current value in front if
 * the stock lacks it. A failed query leaves the picker in place and adds a message with a button
 * that asks again.
 */
import { useTranslation } from "react-i18next";
import { Button } from "../controls/Button";
import { Text } from "../text/Text";
import { PictureSelect, toPictureOption, type PictureSelectProps } from "./PictureSelect";
import { usePictureSelectStockQuery } from "./PictureSelectStock.generated";

export type PictureSelectStockProps = Omit<PictureSelectProps, "pictures" | "loading">;

/** A picture of the platform's stock, or one of one's own. */
export const PictureSelectStock = ({ value, ...props }: PictureSelectStockProps) => {
  const { t } = useTranslation("common");
  // With this option a repeated query sets loading again, which hides the error until the new
  // answer is there.
  const { data, error, refetch, loading } = usePictureSelectStockQuery({
    notifyOnNetworkStatusChange: true,
  });
  const stock = (data?.pictureStockPagination.nodes ?? []).map(({ picture }) =>
    toPictureOption({ id: picture.id, src: picture.file.url }),
  );
  // A picture uploaded earlier isn't in the stock, and is shown all the same.
  const isOwn = value?.id && !stock.some(({ id }) => id === value.id);
  // Added only when its id is missing from the stock; otherwise two tiles would share a key and
  // both be checked.
  const pictures = isOwn ? [toPictureOption(value), ...stock] : stock;

  return (
    <div className="flex w-full flex-col items-start gap-2">
      <PictureSelect {...props} value={value} pictures={pictures} loading={loading && !data} />
      {error && !loading && (
        <div role="alert" className="flex flex-wrap items-center gap-2">
          <Text type="caption">{t("pictureSelect.failed")}</Text>
          <Button variant="ghost" size="small" onClick={() => void refetch().catch(() => {})}>
            {t("pictureSelect.retry")}
          </Button>
        </div>
      )}
    </div>
  );
};
