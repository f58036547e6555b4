/*
 * Draws two columns of the same alert, button and badge, so that the chosen colour can be compared
 * with the usual one. Only the colour name and the texts differ between them.
 */
import { useTranslation } from "react-i18next";
import { Badge } from "../../../ui/controls/Badge";
import { Button } from "../../../ui/controls/Button";
import { Alert } from "../../../ui/feedback/Alert";
import { Text } from "../../../ui/text/Text";

/** The same few things in the chosen colour and in the one that never changes. */
export const ColorSample = () => {
  const { t } = useTranslation("translation", { keyPrefix: "company.customization.color" });
  // A plain function called while rendering, not a component: it holds no state and takes its
  // translations from the closure. The one colour name goes to the alert, the button and the badge
  // alike.
  const column = (color: "primary" | "success", heading: string, notice: string) => (
    <div className="flex min-w-0 flex-col items-start gap-3">
      <Text semibold>{heading}</Text>
      <Alert color={color} className="w-full">
        {notice}
      </Alert>
      <Button size="small" color={color} disabled>
        {t("disabledButton")}
      </Button>
      <Badge value="badge" style={color} />
    </div>
  );
  return (
    <div className="grid grid-cols-2 gap-4">
      {column("primary", t("renderExemple"), t("importantMessage"))}
      {column("success", t("classicVersion"), t("classicVersion"))}
    </div>
  );
};
