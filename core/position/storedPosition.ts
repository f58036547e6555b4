export const positionKeys = ["userPosition:latitude", "userPosition:longitude"] as const;

/** In decimal degrees, as texts: every request to the API carries them. */
type StoredPosition = [latitude: string, longitude: string];

export const readStoredPosition = (): StoredPosition | undefined => {
  const [latitude, longitude] = positionKeys.map((key) => localStorage.getItem(key));
  return latitude && longitude ? [latitude, longitude] : undefined;
};

export const storePosition = ({ latitude, longitude }: GeolocationCoordinates): StoredPosition => {
  const position: StoredPosition = [String(latitude), String(longitude)];
  positionKeys.forEach((key, i) => localStorage.setItem(key, position[i]!));
  return position;
};

export const forgetPosition = () => positionKeys.forEach((key) => localStorage.removeItem(key));
