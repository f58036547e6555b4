import { PageColumn } from "../../../frame/layout/PageColumn";
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { Text } from "../../../ui/text/Text";

interface CartLayoutProps {
  /** What is to pay: beside the list, and after it on narrow screens. */
  side: ReactNode;
  children: ReactNode;
  /** Stays in reach at the bottom of a phone. */
  bar?: ReactNode;
}

export const CartLayout = ({ side, children, bar }: CartLayoutProps) => {
  const { t } = useTranslation();
  return (
    <PageColumn className="grid grow-0 grid-cols-[minmax(0,1fr)] gap-6 xl:grid-cols-[minmax(0,1fr)_24rem] xl:gap-x-12 max-md:[&_*]:[scroll-margin-bottom:9rem]">
      <Text type="heading-1" className="hidden md:block xl:col-span-2">
        {t("cart.cart.title")}
      </Text>
      <div className="@container min-w-0">{children}</div>
      <div className="self-start xl:sticky xl:top-24">{side}</div>
      {bar && (
        <div className="sticky bottom-[calc(3.5rem+env(safe-area-inset-bottom))] z-20 -mx-4 border-t border-neutral-lighter bg-white px-4 py-3">
          {bar}
        </div>
      )}
    </PageColumn>
  );
};
