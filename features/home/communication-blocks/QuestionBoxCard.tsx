/*
 * Draws a card with a picture, a short text and a button to the questions page. The screen's width
 * picks one of two pairs of translation keys and changes the button and the decoration. Part of
 * the description can open the support chat, but only where that chat is available.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { supportChat } from "../../../core/services/supportChat";
import { cn } from "../../../ui/cn";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { QuestionBoxImage } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";

/**
 * Holds keys and not texts, so the translation happens on render in the current language.
 */
const texts = {
  narrow: { title: "titleMobile", description: "descriptionMobile" },
  wide: { title: "title", description: "description" },
};

/**
 * Without a chat the words remain as plain text, so the sentence still reads whole and offers no
 * dead button.
 */
const SupportLink = ({ children }: { children?: ReactNode }) =>
  supportChat.isAvailable ? (
    <button
      type="button"
      onClick={() => supportChat.send("show")}
      className="text-primary-dark underline"
    >
      {children}
    </button>
  ) : (
    children
  );

/**
 * Handed to Translation, which supplies the words inside; that is why SupportLink is created here
 * without children.
 */
const tags = { bold: <span className="font-semibold" />, 1: <SupportLink /> };

/** Invites to ask the company's administrators something; the support answers for the application. */
export const QuestionBoxCard = ({ className }: { className?: string }) => {
  const { t } = useTranslation("communication", { keyPrefix: "components.questionBoxCard" });
  const isWide = useMediaWidth("tablet");
  // The title key is read under the prefix given above, while the description needs its full key
  // because Translation does not go through this t.
  const { title, description } = texts[isWide ? "wide" : "narrow"];
  return (
    <div
      className={cn(
        "relative overflow-hidden rounded-xl bg-primary-lightest p-5 md:pr-40",
        className,
      )}
    >
      {isWide && (
        <span className="absolute -inset-y-8 -right-10 w-40 rotate-12 bg-primary-lighter/60" />
      )}
      <img
        src={QuestionBoxImage}
        alt=""
        className="float-right -mt-2 -mr-1 ml-2 size-24 md:absolute md:top-1/2 md:right-6 md:m-0 md:size-28 md:-translate-y-1/2"
      />
      <Text type="heading-4" as="h3">
        {t(title)}
      </Text>
      <Text as="div" className="mt-2 text-neutral-dark">
        <Translation
          i18nKey={`communication:components.questionBoxCard.${description}`}
          components={tags}
        />
      </Text>
      <ButtonLink
        to="/home/faq"
        fluid={!isWide}
        {...(isWide && { iconRight: "ArrowRightOutline" as const })}
        className="mt-4"
      >
        {t("button")}
      </ButtonLink>
    </div>
  );
};
