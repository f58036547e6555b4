import { cn } from "../../../ui/cn";

interface OrderCartCoverProps {
  src: string;
  isBlurred: boolean;
}

/** The campaign's picture, fading into the right half of an order's card. */
export const OrderCartCover = ({ src, isBlurred }: OrderCartCoverProps) => (
  <div aria-hidden className="absolute inset-y-0 right-0 -z-10 w-1/2 overflow-hidden">
    <img
      src={src}
      alt=""
      loading="lazy"
      decoding="async"
      className={cn("size-full object-cover", isBlurred && "scale-110 blur-sm")}
    />
    <div className="absolute inset-0 bg-linear-to-r from-white to-white/50" />
  </div>
);
