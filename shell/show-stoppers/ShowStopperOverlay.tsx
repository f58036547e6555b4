interface ShowStopperOverlayProps {
  logoUrl: string | null;
  displayName: string | null;
}

export const ShowStopperOverlay = (_: ShowStopperOverlayProps) => null;
