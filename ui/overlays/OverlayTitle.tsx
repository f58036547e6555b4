import { Dialog } from "@base-ui/react/dialog";
import { Text, type TextProps } from "../text/Text";

/** A heading that also names the dialog or drawer around it for screen readers. */
export const OverlayTitle = (props: TextProps) => (
  <Dialog.Title render={<Text type="heading-3" as="h2" {...props} />} />
);
