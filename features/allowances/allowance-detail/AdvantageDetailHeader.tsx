import { cn } from "../../../ui/cn";
import { OverlayTitle } from "../../../ui/overlays/OverlayTitle";
import type { AdvantageSummaryProps } from "./advantageSummary";
import { subventionIconUrl } from "./subventionIconUrl";

export const AdvantageDetailHeader = ({ edge: { node }, ended }: AdvantageSummaryProps) => (
  <header className="flex flex-col items-center gap-3 text-center">
    <div
      aria-hidden
      className={cn(
        "absolute inset-x-0 top-0 -z-1 h-75 [clip-path:polygon(0_0,100%_0,100%_13%,0_40%)]",
        ended ? "bg-neutral-lighter" : "bg-primary-lighter",
      )}
    />
    <img
      src={subventionIconUrl(node)}
      alt="icon"
      className={cn("size-24 object-contain", ended && "grayscale")}
    />
    <OverlayTitle bold className="wrap-anywhere">
      {node.name}
    </OverlayTitle>
  </header>
);
