import { Button } from "../../ui/controls/Button";

interface SmartNimoButtonProps {
  onClick: () => void;
  variant?: "default" | "black";
  /** The company's colour behind it asks for light letters. */
  isBackgroundDark?: boolean;
  className?: string;
}

/** The way to the assistant, which has the same name in every language. */
export const SmartNimoButton = ({
  onClick,
  variant = "default",
  isBackgroundDark = false,
  className,
}: SmartNimoButtonProps) => {
  return (
    <Button
      variant={variant === "black" ? "plain" : "stroke"}
      color={isBackgroundDark && variant !== "black" ? "inverse" : "black"}
      iconRight="SparksOutline"
      onClick={onClick}
      className={className}
    >
      SmartNimo
    </Button>
  );
};
