import { useTranslation } from "react-i18next";
import { HeartHands, PhoneHand, VictoryHand } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";

const pictures = [HeartHands, PhoneHand, VictoryHand];
export const screenCount = pictures.length;

const ThreeLines = ({ screen }: { screen: string }) => {
  const { t } = useTranslation("auth", { keyPrefix: `components.OnboardingCarousel.${screen}` });
  return (
    <>
      {t("lign1")} <span className="block">{t("lign2")}</span>{" "}
      <span className="block">{t("lign3")}</span>
    </>
  );
};

interface OnboardingScreenProps {
  index: number;
  isCurrent: boolean;
}

export const OnboardingScreen = ({ index, isCurrent }: OnboardingScreenProps) => (
  <div className="onboarding__screen" aria-hidden={!isCurrent}>
    <div className="onboarding__picture">
      <img
        src={pictures[index]}
        alt={useTranslation("auth").t("components.OnboardingCarousel.hands")}
        width={240}
        height={240}
        draggable={false}
      />
    </div>
    <Text type="heading-2" className="text-center text-on-primary">
      {index < 2 ? (
        <ThreeLines screen={`screen${index + 1}`} />
      ) : (
        <Translation
          i18nKey="auth:components.OnboardingCarousel.screen3.label"
          components={{ 1: <br /> }}
        />
      )}
    </Text>
  </div>
);
