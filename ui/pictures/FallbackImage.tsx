/*
 * Loads a picture through a detached probe image and shows it only when the probe has succeeded.
 * The probe's outcome is a status, and the status picks the address for the visible image:
 * thumbnail, picture or fallback. Addresses that have loaded go into a set shared by all
 * instances, so that a later mount starts as loaded and skips the fade.
 */
import { useEffect, useState, type CSSProperties } from "react";
import { cn } from "../cn";

// These show at once when their screen comes back.
const loadedBefore = new Set<string>();

/** Loads a picture out of sight, so that it only shows once it is whole. */
const useLoadStatus = (src: string | null | undefined) => {
  // Read once at mount. A lookup at each render would turn true as soon as the probe adds the
  // address, and the first showing would lose its fade.
  const [isKnown] = useState(() => !!src && loadedBefore.has(src));
  const [status, setStatus] = useState<"loading" | "loaded" | "error">(
    isKnown ? "loaded" : "loading",
  );
  useEffect(() => {
    if (!src) return;
    const probe = new Image();
    probe.onload = () => {
      loadedBefore.add(src);
      setStatus("loaded");
    };
    probe.onerror = () => setStatus("error");
    probe.src = src;
    // A late answer for an earlier address must not set the status after the address has changed
    // or the component has gone.
    return () => {
      probe.onload = null;
      probe.onerror = null;
    };
  }, [src]);
  return { status, isKnown };
};

type Side = "left" | "right";

interface FallbackImageProps {
  src?: string | null | undefined;
  /** A small version, shown blurred meanwhile. */
  thumbnailSrc?: string | undefined;
  fallbackSrc?: string | undefined;
  alt?: string;
  fit?: "cover" | "contain" | "fill" | "none" | "scale-down";
  fitPosition?: "center" | "top" | "bottom" | Side | `${Side} ${"top" | "bottom"}`;
  width?: number;
  height?: number;
  className?: string | undefined;
}

/** A picture by its address; when there is nothing to show, a neutral one in its place. */
export const FallbackImage = ({
  src,
  thumbnailSrc,
  fallbackSrc,
  alt = "",
  fit = "cover",
  fitPosition = "center",
  width,
  height,
  className,
}: FallbackImageProps) => {
  const { status, isKnown } = useLoadStatus(src);
  // A status without an address, such as an error with no fallbackSrc, gives undefined and so
  // leads to the grey placeholder.
  const shown = { loading: thumbnailSrc, loaded: src, error: fallbackSrc }[status];
  // While loading, the front image holds the thumbnail too, but stays transparent so that the
  // blurred copy behind it is what one sees. Without a thumbnail there is nothing to wait behind.
  const isVisible = !thumbnailSrc || status === "loaded" || (status === "error" && !!fallbackSrc);
  const style: CSSProperties = { objectFit: fit, objectPosition: fitPosition };
  const size = { width, height };

  return (
    <div className={cn("relative overflow-hidden", className)}>
      {thumbnailSrc && (
        <div className="pointer-events-none absolute inset-0 select-none" aria-hidden>
          <img src={thumbnailSrc} alt="" {...size} style={style} className="size-full" />
          <div className="absolute inset-0 backdrop-blur-md" />
        </div>
      )}
      {shown ? (
        <img
          src={shown}
          alt={alt}
          {...size}
          style={style}
          className={cn(
            "relative size-full",
            !isKnown && "transition-opacity duration-500 starting:opacity-0",
            !isVisible && "opacity-0",
          )}
        />
      ) : (
        <div className="bg-[#f3f4f6]" style={{ width: width ?? "100%", height: height ?? "100%" }}>
          <img
            src="/placeholder.svg"
            alt="placeholder"
            {...size}
            className="size-full object-cover"
          />
        </div>
      )}
    </div>
  );
};
