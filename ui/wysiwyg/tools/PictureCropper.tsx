/*
 * Draws a picture with a shaded surround and a frame, and turns pulls on the frame's handles into
 * new crop boxes. It keeps no current box of its own: each change goes out through onChange and
 * shows once the parent passes it back as box. A box holds shares of the picture, so it doesn't
 * depend on the size at which the picture is shown.
 */
import { useRef, type ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { directions } from "../media/directions";
import { DragHandle, type Distance } from "../media/DragHandle";
import { moveCropBox, resizeCropBox, type CropBox } from "./cropBox";
import "./cropper.css";

interface PictureCropperProps extends Omit<ComponentProps<"img">, "onChange"> {
  alt: string;
  box: CropBox;
  onChange: (box: CropBox) => void;
}

const percent = (share: number) => `${share * 100}%`;

/** A picture with a frame of free proportions around what will stay. */
export const PictureCropper = ({ box, onChange, alt, ...picture }: PictureCropperProps) => {
  const { t } = useTranslation("communication");
  const area = useRef<HTMLDivElement>(null);
  // The box as it was when a handle was grabbed. Pulls are applied to this one, not to the latest,
  // so their distances must count from the grab.
  const start = useRef(box);
  const grab = () => {
    start.current = box;
  };
  // Turns pixels into shares: 50 pixels across an area 400 wide give 0.125. The 1 avoids a
  // division by zero while the area has no size.
  const share = ({ x, y }: Distance) => ({
    x: x / (area.current?.offsetWidth || 1),
    y: y / (area.current?.offsetHeight || 1),
  });

  // CSS counts right and bottom from the far edges, the box from the left and top: a right of 0.75
  // becomes 25%.
  const edges = {
    left: percent(box.left),
    top: percent(box.top),
    right: percent(1 - box.right),
    bottom: percent(1 - box.bottom),
  };

  return (
    <div className="grid h-[min(400px,50dvh)] w-full place-items-center rounded-lg bg-neutral-lightest p-3">
      <div ref={area} className="cropper">
        <img {...picture} alt={alt} draggable={false} />
        <div className="cropper__shade">
          <div style={edges} />
        </div>
        <div className="cropper__frame" style={edges}>
          <DragHandle
            aria-label={t("components.WysiwygPicture.move")}
            className="cropper__move"
            onGrab={grab}
            onPull={(distance) => onChange(moveCropBox(start.current, share(distance)))}
          />
          {directions.map((direction) => (
            <DragHandle
              key={direction}
              aria-label={t("components.WysiwygMedia.resize")}
              // Two opposite corners reach every frame.
              tabIndex={direction === "top-left" || direction === "bottom-right" ? 0 : -1}
              className={`custom-handle custom-handle-${direction}`}
              onGrab={grab}
              onPull={(distance) =>
                onChange(resizeCropBox(start.current, direction, share(distance)))
              }
            />
          ))}
        </div>
      </div>
    </div>
  );
};
