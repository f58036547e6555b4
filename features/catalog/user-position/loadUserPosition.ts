import { getCurrentPosition } from "./getCurrentPosition";
import { readStoredPosition, storePosition } from "../../../core/position/storedPosition";

/** Gives the known position at once, else the device's first one, and refreshes what is stored. */
export const loadUserPosition = async (
  callback: (latitude: string, longitude: string) => void,
): Promise<void> => {
  const known = readStoredPosition();
  if (known) callback(...known);
  try {
    const { coords } = await getCurrentPosition();
    const fresh = storePosition(coords);
    if (!known) callback(...fresh);
  } catch (error) {
    console.error("an error occured while fetching geo position:", error);
  }
};
