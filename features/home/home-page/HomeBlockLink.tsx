import { createLink } from "@tanstack/react-router";
import type { ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { ButtonAnchor } from "../../../ui/controls/ButtonLink";

const More = (props: ComponentProps<typeof ButtonAnchor>) => (
  <ButtonAnchor
    variant="ghost"
    color="neutral"
    size="small"
    iconRight="ChevronRightOutline"
    {...props}
    className="-mr-2 shrink-0 px-2"
  />
);

/** From a block of the home page to the full list. */
export const HomeBlockLink = createLink(More);

const Edit = (props: ComponentProps<typeof ButtonAnchor>) => {
  const { t } = useTranslation("home");
  return (
    <ButtonAnchor
      variant="stroke"
      color="neutral"
      size="small"
      iconLeft="EditOutline"
      {...props}
      className="shrink-0"
    >
      {t("components.block.edit")}
    </ButtonAnchor>
  );
};

/** From a block of the home page to where administrators change what it shows. */
export const HomeBlockEditLink = createLink(Edit);
