import type { ComponentProps } from "react";
import { ProductLogoImage } from "./pictures";

/** The word mark takes the text colour that a class gives, as "text-white" on a dark ground. */
export const ProductLogo = (props: ComponentProps<"svg">) => (
  <svg viewBox="0 0 450 141" color="#1E2559" role="img" aria-label="Plenvo" {...props}>
    <use href={`${ProductLogoImage}#logo`} />
  </svg>
);
