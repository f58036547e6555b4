import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { useInterval } from "../../../core/timing/useInterval";
import { IconButton } from "../../../ui/controls/IconButton";
import { OnboardingScreen, screenCount } from "./OnboardingScreen";
import "./onboardingCarousel.css";
import { prefersStillness, scrollBehavior } from "../../../ui/theme/motion";

const screens = Array.from({ length: screenCount }, (_, index) => index);

/** What Plenvo is about, in three pictures that turn by themselves. */
export const OnboardingCarousel = ({ className }: { className?: string }) => {
  const { t } = useTranslation("auth", { keyPrefix: "components.OnboardingCarousel" });
  const track = useRef<HTMLDivElement>(null);
  const [current, setCurrent] = useState(0);
  // Nothing moves under the eyes of whoever reads, or prefers stillness.
  const [isHeld, setIsHeld] = useState(false);
  const [isStill] = useState(prefersStillness);

  const moveTo = (screen: number) => {
    const next = (screen + screenCount) % screenCount;
    setCurrent(next);
    track.current?.scrollTo({ left: next * track.current.clientWidth, behavior: scrollBehavior() });
  };
  useInterval(() => moveTo(current + 1), isHeld || isStill ? undefined : 4000);

  return (
    <section aria-label={t("label")} className={className}>
      <div
        role="presentation"
        className="onboarding"
        onPointerEnter={() => setIsHeld(true)}
        onPointerLeave={() => setIsHeld(false)}
        onFocus={() => setIsHeld(true)}
        onBlur={() => setIsHeld(false)}
      >
        <div ref={track} className="onboarding__track">
          {screens.map((index) => (
            <OnboardingScreen key={index} index={index} isCurrent={index === current} />
          ))}
        </div>
        <div className="flex items-center justify-center gap-3">
          <IconButton
            icon="ArrowLeftOutline"
            label={t("previous")}
            color="inverse"
            className="text-on-primary max-md:hidden"
            onClick={() => moveTo(current - 1)}
          />
          {screens.map((index) => (
            <button
              key={index}
              type="button"
              aria-label={t("goTo", { number: index + 1 })}
              aria-current={index === current}
              className="onboarding__dot"
              onClick={() => moveTo(index)}
            />
          ))}
          <IconButton
            icon="ArrowRightOutline"
            label={t("next")}
            color="inverse"
            className="text-on-primary max-md:hidden"
            onClick={() => moveTo(current + 1)}
          />
        </div>
      </div>
    </section>
  );
};
