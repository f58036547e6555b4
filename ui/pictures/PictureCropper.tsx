/*
 * Lays a movable frame over a picture and, when the parent calls crop through the ref, copies the
 * framed part to a canvas. The frame is held in fractions of the picture, so one area serves both
 * scales: percentages place it on the screen, and the natural size turns it into pixels for the
 * copy. Pointer and arrow keys both end in moveArea, which keeps the limits. The image's load
 * event has to come first: until then the frame is invisible and crop gives nothing.
 */
import {
  useImperativeHandle,
  useRef,
  useState,
  type KeyboardEvent,
  type PointerEvent,
  type Ref,
} from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { Text } from "../text/Text";
import { corners, moveArea, wholePicture, type CropArea, type CropHandle } from "./cropArea";

/** Texts carry these pictures inside them, so a phone's photo must not keep all its pixels. */
const longestSide = 1600;

const cropToDataUrl = (picture: HTMLImageElement, { left, top, right, bottom }: CropArea) => {
  const width = (right - left) * picture.naturalWidth;
  const height = (bottom - top) * picture.naturalHeight;
  // The middle half of a 4000 × 3000 picture is 2000 × 1500 pixels, so the scale is 0.8 and the
  // canvas 1600 × 1200. The bound of 1 keeps a small part at its own size instead of enlarging it.
  const scale = Math.min(1, longestSide / Math.max(width, height));
  // A long, thin part can round down to 0 pixels on its short side, and a canvas with an empty
  // side yields no picture; hence at least 1.
  const canvas = Object.assign(document.createElement("canvas"), {
    width: Math.max(1, Math.round(width * scale)),
    height: Math.max(1, Math.round(height * scale)),
  });
  canvas
    .getContext("2d")
    ?.drawImage(
      picture,
      left * picture.naturalWidth,
      top * picture.naturalHeight,
      width,
      height,
      0,
      0,
      canvas.width,
      canvas.height,
    );
  return canvas.toDataURL("image/png");
};

/**
 * One press moves by 2% of the picture's width or height. Other keys have no entry, which the
 * Partial type makes the caller check.
 */
const arrows: Partial<Record<string, [x: number, y: number]>> = {
  ArrowLeft: [-0.02, 0],
  ArrowRight: [0.02, 0],
  ArrowUp: [0, -0.02],
  ArrowDown: [0, 0.02],
};

/**
 * The corner buttons stand out by half their own size, so that each sits about centred on its
 * corner.
 */
const handlePlaces: Record<CropHandle, string> = {
  middle: "inset-0 cursor-move",
  "top left": "-top-3 -left-3 cursor-nwse-resize",
  "top right": "-top-3 -right-3 cursor-nesw-resize",
  "bottom left": "-bottom-3 -left-3 cursor-nesw-resize",
  "bottom right": "-right-3 -bottom-3 cursor-nwse-resize",
};

export interface PictureCropperHandle {
  /** The chosen part as a PNG data address; nothing while the picture isn't there. */
  crop: () => string | undefined;
}

interface PictureCropperProps {
  /** Give the cropper a `key` when this changes: each picture starts with all of itself chosen. */
  src: string;
  alt: string;
  ref: Ref<PictureCropperHandle>;
  className?: string;
}

/** Lets the person choose a part of a picture, of any proportions. */
export const PictureCropper = ({ src, alt, ref, className }: PictureCropperProps) => {
  const { t } = useTranslation("common");
  const picture = useRef<HTMLImageElement>(null);
  // Where the pointer went down and what the area was then; null while nothing is dragged. It is a
  // ref because a change to it alone needs no new render.
  const drag = useRef<{ x: number; y: number; area: CropArea }>(null);
  const [area, setArea] = useState(wholePicture);
  const [status, setStatus] = useState<"loading" | "loaded" | "error">("loading");

  // Without a dependency list the handle is made anew after each render, so that crop sees the
  // current area and status.
  useImperativeHandle(ref, () => ({
    crop: () =>
      picture.current && status === "loaded" ? cropToDataUrl(picture.current, area) : undefined,
  }));

  const startDrag = (event: PointerEvent<HTMLButtonElement>) => {
    // The pointer soon leaves a small button while dragging; capture keeps its move and up events
    // coming here.
    event.currentTarget.setPointerCapture(event.pointerId);
    drag.current = { x: event.clientX, y: event.clientY, area };
  };
  const continueDrag = (event: PointerEvent, handle: CropHandle) => {
    const box = picture.current?.getBoundingClientRect();
    // Moves also arrive while the pointer merely hovers, and then there is no drag to continue.
    if (!drag.current || !box) return;
    // The distance counts from the start of the drag, not from the last event: 50 px to the right
    // on a box 400 px wide is 0.125. A pointer that went past the edge therefore has to come back
    // to it before the frame follows again.
    const x = (event.clientX - drag.current.x) / box.width;
    const y = (event.clientY - drag.current.y) / box.height;
    setArea(moveArea(drag.current.area, handle, x, y));
  };
  const endDrag = () => {
    drag.current = null;
  };
  const handleKey = (event: KeyboardEvent, handle: CropHandle) => {
    const step = arrows[event.key];
    if (!step) return;
    // Keeps the arrow keys from scrolling the page as well; keys without a step, such as Tab, have
    // returned above and still do their usual work.
    event.preventDefault();
    setArea(moveArea(area, handle, ...step));
  };

  return (
    <div
      className={cn(
        "flex h-[400px] w-full items-center justify-center rounded-lg bg-neutral-lightest p-4",
        className,
      )}
    >
      {status === "error" && <Text role="alert">{t("pictureCropper.failed")}</Text>}
      <div className={cn("relative max-h-full", status !== "loaded" && "invisible absolute")}>
        <img
          ref={picture}
          src={src}
          alt={alt}
          // Without it, a picture of another site could be shown but not copied.
          crossOrigin="anonymous"
          draggable={false}
          onLoad={() => setStatus("loaded")}
          onError={() => setStatus("error")}
          className="block max-h-[368px] max-w-full select-none"
        />
        <div className="absolute inset-0 overflow-hidden">
          <div
            className="absolute shadow-[0_0_0_9999px_rgb(27_29_47/0.55)]"
            style={toInsets(area)}
          />
        </div>
        <div className="absolute border-2 border-white" style={toInsets(area)}>
          {(["middle", ...corners] as const).map((handle) => (
            <button
              key={handle}
              type="button"
              aria-label={t(`pictureCropper.${handle === "middle" ? "area" : "corner"}`)}
              onPointerDown={startDrag}
              onPointerMove={(event) => continueDrag(event, handle)}
              onPointerUp={endDrag}
              onPointerCancel={endDrag}
              onKeyDown={(event) => handleKey(event, handle)}
              className={cn(
                "absolute touch-none",
                handle !== "middle" &&
                  "size-6 rounded-full border-4 border-white bg-primary shadow-md",
                handlePlaces[handle],
              )}
            />
          ))}
        </div>
      </div>
    </div>
  );
};

/**
 * CSS measures right and bottom from the far edge, the area from the near one: a right edge at
 * 0.75 becomes an inset of 25%.
 */
const toInsets = ({ left, top, right, bottom }: CropArea) => ({
  left: `${left * 100}%`,
  top: `${top * 100}%`,
  right: `${(1 - right) * 100}%`,
  bottom: `${(1 - bottom) * 100}%`,
});
