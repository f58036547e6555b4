import { PictureSelectStock, type PictureSelectStockProps } from "./PictureSelectStock";

/** The picture picker of a form field, which binds its value: the picture's id and address. */
export const PictureSelectStockField = (props: PictureSelectStockProps) => (
  <PictureSelectStock {...props} />
);
PictureSelectStockField.bindsValue = true as const;
