import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { RemainingSubventionsAmount } from "../../../frame/header/RemainingSubventionsAmount";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { SmallPigImage } from "../../../ui/pictures/pictures";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";

interface AdvantagesHeaderProps {
  /** In cents. */
  amount: number;
  loading: boolean;
}

/** All that is left of the employee's allowances. */
const AdvantagesHeader = ({ amount, loading }: AdvantagesHeaderProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "AdvantagesHeader" });
  const formatMoney = useFormatMoney();
  return (
    <section className="relative isolate flex items-center justify-between gap-4 overflow-hidden rounded-2xl bg-primary-dark px-5 py-5 text-white md:px-8 md:py-7">
      <span
        aria-hidden
        className="absolute -top-24 -right-16 -z-1 size-72 rounded-full bg-white/10 md:-top-28 md:-right-12 md:size-96"
      />
      <span
        aria-hidden
        className="absolute -right-20 -bottom-32 -z-1 size-56 rounded-full bg-white/10 md:right-52 md:size-64"
      />
      <div className="flex flex-col gap-1 md:flex-col-reverse">
        <p className="text-[2.5rem] leading-12 md:text-5xl md:leading-14 font-extrabold tracking-tight tabular-nums">
          {loading ? (
            <Skeleton className="h-9 w-44 align-middle opacity-30" />
          ) : (
            formatMoney(amount)
          )}
        </p>
        <Text as="div" semibold>
          {t("advantagesTotalAmount")}&nbsp;
          <Tooltip
            id="AdvantageHeaderTooltip"
            placement="bottom-start"
            label={t("tooltip")}
            className="ml-0.5 inline-block align-middle"
          >
            <KitIcon name="InfoCircleOutline" />
          </Tooltip>
        </Text>
      </div>
      <img src={SmallPigImage} alt="" className="size-18 shrink-0 md:mr-4 md:size-24" />
    </section>
  );
};

const AdvantagesHeaderWithProxy = () => (
  <RemainingSubventionsAmount keepsPlace>
    {(amount, loading) => <AdvantagesHeader amount={amount} loading={loading} />}
  </RemainingSubventionsAmount>
);

// The form that asks for the amount itself is a part of the header's name.
const HeaderWithProxy = Object.assign(AdvantagesHeader, { withProxy: AdvantagesHeaderWithProxy });
export { HeaderWithProxy as AdvantagesHeader };
