import { ModalLayer } from "../../ui/overlays/ModalLayer";
import { ProductLogoImage } from "../../ui/pictures/pictures";
import type { ConsentingViewer } from "./needsConsents";
import { ShowStopperNewsletter } from "./ShowStopperNewsletter";

interface ShowStopperPanelProps {
  opened: boolean;
  viewer: ConsentingViewer;
  logoUrl: string | null;
  displayName: string | null;
}

const titleId = "show-stopper-title";

const ShowStopperPanel = ({ opened, viewer, logoUrl, displayName }: ShowStopperPanelProps) => (
  <ModalLayer
    opened={opened}
    onOpenChange={() => {}}
    persistent
    aria-labelledby={titleId}
    className="size-full overflow-y-auto bg-white duration-500 data-ending-style:opacity-0 data-starting-style:opacity-0"
  >
    <div className="absolute top-8 left-8 hidden h-16 w-32 lg:block">
      <img
        src={logoUrl || ProductLogoImage}
        alt={displayName || "Plenvo"}
        className="size-full object-contain object-left"
      />
    </div>
    <div className="mx-auto flex min-h-full w-full max-w-md flex-col justify-center px-4 py-8">
      <ShowStopperNewsletter viewer={viewer} titleId={titleId} />
    </div>
  </ModalLayer>
);

export default ShowStopperPanel;
