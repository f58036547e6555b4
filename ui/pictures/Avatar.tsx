/*
 * Draws a box in one of four sizes that holds a picture, or initials on a coloured ground when
 * there is no address or the address failed to load. The failed address is the one piece of state:
 * the image's error handler records it, and the next render compares it with the current address.
 * The badge of an editable avatar follows the same outcome, with one icon over a picture and
 * another over initials.
 */
import { useState, type CSSProperties } from "react";
import { cn } from "../cn";
import { KitIcon } from "../icons/KitIcon";

const sizes = {
  tiny: { side: "size-10", shadow: "shadow-sm", initials: "rounded-[12px] text-base" },
  small: { side: "size-11", shadow: "shadow-sm", initials: "rounded-[12px] text-lg" },
  medium: { side: "size-16", shadow: "shadow-md", initials: "rounded-[12px] text-2xl" },
  large: { side: "size-22", shadow: "shadow-md", initials: "rounded-[20px] text-3xl" },
};

/**
 * Initials take only the circle from here; with the other two variants they keep the corners that
 * their size gives them.
 */
const shapes = { rounded: "rounded-[8px]", rounded_md: "rounded-[12px]", circle: "rounded-full" };

interface AvatarProps {
  imgUrl?: string | null | undefined;
  alt?: string;
  size?: keyof typeof sizes;
  variant?: keyof typeof shapes;
  objectFit?: CSSProperties["objectFit"];
  /** Shows that a click changes it; what a click does is the surroundings' matter. */
  editable?: boolean;
  className?: string | undefined;
  firstName?: string | null | undefined;
  lastName?: string | null | undefined;
}

/** The whole first character, also when it is an emoji. */
const initial = (name: string | null | undefined) => Array.from(name ?? "")[0];

/** A person's picture, or their initials. */
export const Avatar = ({
  imgUrl,
  alt = "avatar",
  size = "large",
  variant = "rounded",
  objectFit = "cover",
  editable = false,
  className,
  firstName,
  lastName,
}: AvatarProps) => {
  // The address is kept rather than a flag, so that a new one gets its own attempt: after "a.png"
  // has failed, "b.png" differs from it and is tried without any reset.
  const [failedUrl, setFailedUrl] = useState<string>();
  const { side, shadow, initials } = sizes[size];
  // An empty address counts as none, just like null.
  const hasPicture = !!imgUrl && imgUrl !== failedUrl;

  return (
    <div className={cn("relative shrink-0", side, editable && "cursor-pointer", className)}>
      {hasPicture ? (
        <img
          src={imgUrl}
          alt={alt}
          onError={() => setFailedUrl(imgUrl)}
          style={{ objectFit }}
          className={cn("bg-white", side, shadow, shapes[variant])}
        />
      ) : (
        <div
          className={cn(
            "flex items-center justify-center overflow-hidden bg-primary leading-none font-bold text-on-primary",
            side,
            initials,
            variant === "circle" && shapes.circle,
          )}
        >
          <span className="mr-[2px]">{initial(firstName)}</span>
          <span>{initial(lastName)}</span>
        </div>
      )}
      {editable && (
        <span className="absolute -right-2 -bottom-1 rounded-[8px] bg-white p-2 shadow-sm">
          <KitIcon name={hasPicture ? "EditSimpleOutline" : "PlusOutline"} className="block" />
        </span>
      )}
    </div>
  );
};
