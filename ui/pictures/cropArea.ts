/** The part of a picture to keep: its edges, from 0 to 1. */
export interface CropArea {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export const corners = ["top left", "top right", "bottom left", "bottom right"] as const;
export type CropHandle = (typeof corners)[number] | "middle";

export const wholePicture: CropArea = { left: 0, top: 0, right: 1, bottom: 1 };

const smallest = 0.05;

const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);

/** Moves the area, or one of its corners, and keeps it within the picture. */
export const moveArea = (area: CropArea, handle: CropHandle, x: number, y: number): CropArea => {
  const { left, top, right, bottom } = area;
  if (handle === "middle") {
    const across = clamp(x, -left, 1 - right);
    const down = clamp(y, -top, 1 - bottom);
    return { left: left + across, right: right + across, top: top + down, bottom: bottom + down };
  }
  return {
    ...area,
    ...(handle.endsWith("left")
      ? { left: clamp(left + x, 0, right - smallest) }
      : { right: clamp(right + x, left + smallest, 1) }),
    ...(handle.startsWith("top")
      ? { top: clamp(top + y, 0, bottom - smallest) }
      : { bottom: clamp(bottom + y, top + smallest, 1) }),
  };
};
