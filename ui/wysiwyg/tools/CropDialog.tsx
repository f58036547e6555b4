import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { readDataUrl } from "../../../core/files/readDataUrl";
import { toast } from "../../../core/notices/toasts";
import { Button } from "../../controls/Button";
import { Dialog } from "../../overlays/Dialog";
import { wholePicture } from "./cropBox";
import { cropPicture, type CroppedPicture } from "./cropPicture";
import { PictureCropper } from "./PictureCropper";

interface CropDialogProps {
  /** The dialog is open while there is a picture. */
  picture: string | undefined;
  onClose: () => void;
  onConfirm: (picture: CroppedPicture) => void;
}

export const CropDialog = ({ picture, onClose, onConfirm }: CropDialogProps) => {
  const { t } = useTranslation(["communication", "errors"]);
  const image = useRef<HTMLImageElement>(null);
  const [shown, setShown] = useState(picture);
  const [box, setBox] = useState(wholePicture);
  // The closing dialog still shows its picture; a new one starts with the whole of it.
  if (picture && picture !== shown) {
    setShown(picture);
    setBox(wholePicture);
  }

  const fail = () => {
    toast.error(t("errors:default"));
    onClose();
  };
  /** The copy that the browser kept when it showed the picture may be one that only can be shown. */
  const readAnew = async (element: HTMLImageElement) => {
    if (element.src.startsWith("data:")) return fail();
    try {
      const answer = await fetch(element.src, { cache: "reload" });
      element.src = await readDataUrl(await answer.blob());
    } catch {
      if (element.isConnected) fail();
    }
  };
  const confirm = () => {
    if (!image.current?.naturalWidth) return;
    try {
      onConfirm(cropPicture(image.current, box));
    } catch {
      // Other sites' pictures may be shown, but not always be read.
      fail();
    }
  };

  return (
    <Dialog
      opened={picture !== undefined}
      onOpenChange={onClose}
      title={t("components.WysiwygPicture.title")}
      description={t("components.WysiwygPicture.description")}
    >
      <PictureCropper
        key={shown}
        ref={image}
        src={shown}
        crossOrigin={shown?.startsWith("data:") ? undefined : "anonymous"}
        alt="uploaded content preview"
        box={box}
        onChange={setBox}
        onError={({ currentTarget }) => void readAnew(currentTarget)}
      />
      <div className="mt-6 flex gap-3">
        <Button variant="stroke" color="neutral" className="flex-1" onClick={onClose}>
          {t("components.WysiwygPicture.cancel")}
        </Button>
        <Button className="flex-1" onClick={confirm}>
          {t("components.WysiwygPicture.confirm")}
        </Button>
      </div>
    </Dialog>
  );
};
