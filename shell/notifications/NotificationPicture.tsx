/*
 * Shows one picture for a notification in a rounded box, taking the first that exists: the
 * notification's own, then the company's logo, then the product's. The alt texts are empty, so
 * screen readers skip the picture.
 */
import { cn } from "../../ui/cn";
import { ProductLogoImage } from "../../ui/pictures/pictures";
import { ProgressivePicture } from "../../ui/pictures/ProgressivePicture";
import type { ProgressivePictureFragment } from "../../ui/pictures/ProgressivePicture.generated";

interface NotificationPictureProps {
  /**
   * A string is used directly as an image address and drawn 40 pixels wide; an object goes to
   * ProgressivePicture and covers the box.
   */
  picture: ProgressivePictureFragment | string | null | undefined;
  /** The company's, for what has no picture; unlike covers it is never cut. */
  logo: ProgressivePictureFragment | null | undefined;
  className: string;
}

export const NotificationPicture = ({ picture, logo, className }: NotificationPictureProps) => (
  <div
    className={cn(
      "grid shrink-0 place-items-center overflow-hidden rounded-md bg-neutral-lightest",
      className,
    )}
  >
    {typeof picture === "string" ? (
      <img src={picture} alt="" width={40} className="w-10" />
    ) : picture ? (
      <ProgressivePicture picture={picture} alt="" className="object-cover" />
    ) : logo ? (
      <img src={logo.file.url} alt="" className="size-full object-contain p-1" />
    ) : (
      <img src={ProductLogoImage} alt="" className="size-full object-contain p-1" />
    )}
  </div>
);
