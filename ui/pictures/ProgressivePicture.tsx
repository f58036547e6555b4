import { decode, isBlurhashValid } from "blurhash";
import { useEffect, useRef, useState } from "react";
import { cn } from "../cn";
import { blurhashComponents } from "./blurhashComponents";
import type { ProgressivePictureFragment } from "./ProgressivePicture.generated";

const useBlurredPicture = (picture: ProgressivePictureFragment | null | undefined) => {
  const canvas = useRef<HTMLCanvasElement>(null);
  const { componentX, componentY } = blurhashComponents(picture?.width ?? 0, picture?.height ?? 0);
  const width = componentX;
  const height = componentY || 4;
  const hash = picture?.hash;

  useEffect(() => {
    // Covers are stored without a hash: their placeholder is the plain ground.
    if (!hash || !isBlurhashValid(hash).result) return;
    const pixels = new ImageData(new Uint8ClampedArray(decode(hash, width, height)), width, height);
    canvas.current?.getContext("2d")?.putImageData(pixels, 0, 0);
  }, [hash, width, height]);

  return { ref: canvas, width, height };
};

interface ProgressivePictureProps {
  picture: ProgressivePictureFragment | null | undefined;
  alt: string;
  /** For the picture and its placeholder alike: fit, corners. */
  className?: string | undefined;
  wrapperClassName?: string | undefined;
  dimension?: { width: string; height: string };
  /** With `absolute` off, the picture's own height sizes the box. */
  pictureClassNamesArgument?: Record<string, boolean>;
  /** Shows nothing until the picture comes. */
  preventBlur?: boolean;
}

const whole = { width: "w-full", height: "h-full" };

/** A stored picture, over a blurred impression of itself until it has loaded. */
export const ProgressivePicture = ({
  picture,
  alt,
  className,
  wrapperClassName,
  dimension = whole,
  pictureClassNamesArgument,
  preventBlur = false,
}: ProgressivePictureProps) => {
  const [loaded, setLoaded] = useState(false);
  const placeholder = useBlurredPicture(picture);
  const size = [dimension.width, dimension.height];

  return (
    <div className={cn("relative inline-block shrink-0", size, wrapperClassName)}>
      {picture && (
        <img
          src={picture.file.url}
          alt={alt}
          decoding="async"
          onLoad={() => setLoaded(true)}
          className={cn(
            { absolute: true, "inset-0": true, ...pictureClassNamesArgument },
            size,
            className,
          )}
        />
      )}
      {!preventBlur && picture && (
        <canvas
          {...placeholder}
          aria-hidden
          className={cn(
            "pointer-events-none absolute inset-0 bg-neutral-lighter transition-opacity duration-500",
            size,
            className,
            loaded && "opacity-0",
          )}
        />
      )}
    </div>
  );
};
