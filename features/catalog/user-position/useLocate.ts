import { useRouter } from "@tanstack/react-router";
import { useState } from "react";
import { getCurrentPosition } from "./getCurrentPosition";

interface Answer {
  onFound: (coords: GeolocationCoordinates) => void;
  onFailed: (error: unknown) => void;
}

/**
 * Asks where the device is. That can take ten seconds and a question of the browser: by then the
 * person may be on another page, which the answer must not take them away from.
 */
export const useLocate = () => {
  const { history } = useRouter();
  const [isLocating, setIsLocating] = useState(false);

  const locate = async ({ onFound, onFailed }: Answer) => {
    const { pathname } = history.location;
    setIsLocating(true);
    const coords = await getCurrentPosition().then(
      (position) => position.coords,
      (error: unknown) => ({ error }),
    );
    setIsLocating(false);
    if (history.location.pathname !== pathname) return;
    if ("error" in coords) onFailed(coords.error);
    else onFound(coords);
  };
  return { isLocating, locate };
};
