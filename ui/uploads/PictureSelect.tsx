/*
 * Offers pictures as a group of radio buttons, with a tile for uploading in front when uploadType
 * is given. Both ways end in onChange with an id and an address: a radio button passes its picture
 * on at once, while a file is first checked, decoded, registered and stored. The chosen value
 * belongs to the parent, and only the progress and error of an upload live here. A new upload is
 * not added to the pictures, so the parent has to pass it among them for it to appear as chosen.
 */
import { useId, useState, type Ref } from "react";
import { useTranslation } from "react-i18next";
import { isAcceptedFile, previewUrl } from "../../core/files/fileKinds";
import { storeFile, type StoreOptions } from "../../core/files/storeFile";
import type { FileType } from "../../core/graphql/types.generated";
import { cn } from "../cn";
import { KitIcon } from "../icons/KitIcon";
import { decodePicture } from "../pictures/decodePicture";
import { FallbackImage } from "../pictures/FallbackImage";
import { Skeleton } from "../skeletons/Skeleton";
import { Text } from "../text/Text";
import { FileDropZone } from "./FileDropZone";
import { usePictureSelectCreateMutation } from "./PictureSelect.generated";
import { ProgressRing } from "./ProgressRing";
import { refusedFile, toUploadError } from "./uploadError";

/** A chosen picture: its record's id and the address of its file. */
export interface PictureValue {
  id: string;
  /**
   * For a picture just uploaded this is a preview made from the local file, not the address in the
   * storage.
   */
  src: string;
}

/**
 * What FallbackImage needs to draw a tile; the types allow one way of fitting only, so all tiles
 * are cropped alike.
 */
export interface PictureOption extends PictureValue {
  fit: "cover";
  fitPosition: "center";
}

/**
 * Picks id and src by name, so other fields of the object passed in do not travel along.
 */
export const toPictureOption = ({ id, src }: PictureValue): PictureOption => ({
  id,
  src,
  fit: "cover",
  fitPosition: "center",
});

/**
 * Used by the drop zone and by the check in usePictureCreate, so that what is offered and what is
 * accepted stay the same.
 */
const accept = "image/png,image/jpeg";
/**
 * Shared by pictures and skeletons: with the same proportions, the grid keeps its shape when the
 * one replaces the other.
 */
const tile = "relative block aspect-[16/10] w-full overflow-hidden rounded-lg";

/**
 * Gives the function that turns a file into a value. The steps build on each other, and one that
 * throws keeps the later ones from running: a file of the wrong type is neither decoded nor
 * registered.
 */
const usePictureCreate = (uploadType: FileType | undefined) => {
  const [register] = usePictureSelectCreateMutation();

  return async (file: File, options: StoreOptions): Promise<PictureValue> => {
    // A hook must run on every render, even when no upload tile is shown, so a missing type is an
    // error only once an upload is tried.
    if (!uploadType) throw new Error("uploadType is required");
    if (!(await isAcceptedFile(file, accept))) throw refusedFile("type");
    // The registration asks for the size in pixels, which is known only after decoding.
    const { naturalWidth: width, naturalHeight: height } = await decodePicture(file);
    const { name: fileName, type: mimetype, size } = file;
    const { data } = await register({
      variables: { input: { fileName, height, width, mimetype, size, type: uploadType, hash: "" } },
    });
    // The record also says where the bytes go, so without it nothing can be stored.
    if (!data?.pictureCreate) throw new Error("Failed to create picture");
    await storeFile(data.pictureCreate, file, options);
    // The address outlives this picker, for the form shows it as long as it holds the value.
    return { id: data.pictureCreate.picture.id, src: previewUrl(file) };
  };
};

export interface PictureSelectProps {
  /** Without it, only the given pictures are offered. */
  uploadType?: FileType | undefined;
  /**
   * The order counts, as the alternative texts number the pictures from 1. Ids must differ, since
   * they are the keys and decide which one is checked.
   */
  pictures: PictureOption[];
  /**
   * Compared by id alone, so its address may differ from that of the matching picture.
   */
  value?: PictureValue | null | undefined;
  onChange?: (value: PictureValue) => void;
  /** A picture on its way is not the value yet: hold the sending of a form meanwhile. */
  onUploadingChange?: (isUploading: boolean) => void;
  /**
   * Adds five skeletons after the pictures that are already there, and does not hide those.
   */
  loading?: boolean;
  disabled?: boolean | undefined;
  status?: "error" | undefined;
  id?: string;
  "aria-label"?: string;
  "aria-labelledby"?: string | undefined;
  "aria-describedby"?: string | undefined;
  className?: string;
  ref?: Ref<HTMLFieldSetElement>;
}

/** A picture chosen among some, or one of one's own. */
export const PictureSelect = ({
  uploadType,
  pictures,
  value,
  onChange,
  onUploadingChange,
  loading = false,
  disabled,
  status,
  id,
  className,
  ref,
  ...labels
}: PictureSelectProps) => {
  const { t } = useTranslation("common");
  // A name of its own for each picker: under a shared one, the browser would treat the radio
  // buttons of two pickers as one group and uncheck the other's choice.
  const group = useId();
  const create = usePictureCreate(uploadType);
  // Undefined while nothing is uploading. 0 is already an upload, one that has only begun, so test
  // for undefined and not for a falsy value.
  const [progress, setProgress] = useState<number>();
  const [error, setError] = useState<string>();
  const isUploading = progress !== undefined;

  // Takes the first file and ignores others. A failure becomes a message instead of a rejection,
  // so the lines after the catch run either way and open the tile again.
  const handleFiles = async ([file]: File[]) => {
    if (!file) return;
    setError(undefined);
    setProgress(0);
    onUploadingChange?.(true);
    try {
      // The old value stays until the picture is stored. If onChange itself throws, that is shown
      // like a failed upload.
      onChange?.(await create(file, { onProgress: setProgress }));
    } catch (failure) {
      setError(toUploadError(failure).message);
    }
    setProgress(undefined);
    onUploadingChange?.(false);
  };

  // Disabling the fieldset disables the radio buttons inside, which are not told one by one. The
  // tabIndex of -1 lets code focus the group through ref without adding a stop for the Tab key.
  return (
    <fieldset
      ref={ref}
      id={id}
      aria-label={labels["aria-label"]}
      aria-labelledby={labels["aria-labelledby"]}
      aria-describedby={labels["aria-describedby"]}
      tabIndex={-1}
      disabled={disabled}
      className={cn("flex w-full min-w-0 flex-col gap-2", className)}
    >
      {/* Beside the button that was pressed: there may be a screen full of pictures below. */}
      {error && (
        <Text type="caption" role="alert" className="text-error">
          {error}
        </Text>
      )}
      <div className="grid grid-cols-[repeat(auto-fill,minmax(6.5rem,1fr))] gap-2 sm:grid-cols-[repeat(auto-fill,minmax(8.5rem,1fr))] sm:gap-3">
        {uploadType && (
          <div className="relative">
            <FileDropZone
              accept={accept}
              disabled={disabled || isUploading}
              status={error ? "error" : status}
              onFiles={(files) => void handleFiles(files)}
              className="aspect-[16/10] min-h-0 w-full flex-col gap-1 p-1 text-caption"
            >
              {t("pictureSelect.upload")}
            </FileDropZone>
            {isUploading && <ProgressRing value={progress} />}
          </div>
        )}
        {pictures.map((picture, i) => (
          <label
            key={picture.id}
            className={cn(
              tile,
              "has-checked:outline-3 has-checked:outline-offset-2 has-checked:outline-primary",
              "has-focus-visible:outline-3 has-focus-visible:outline-offset-2 has-focus-visible:outline-neutral-darkest",
            )}
          >
            <input
              type="radio"
              name={group}
              checked={picture.id === value?.id}
              onChange={() => onChange?.({ id: picture.id, src: picture.src })}
              className="peer sr-only"
            />
            <FallbackImage
              src={picture.src}
              fit={picture.fit}
              fitPosition={picture.fitPosition}
              alt={t("pictureSelect.picture", { number: i + 1 })}
              className="size-full"
            />
            <span className="absolute top-1.5 right-1.5 hidden rounded-full bg-white p-1 text-primary-dark shadow-sm peer-checked:block">
              <KitIcon name="CheckOutline" className="block" />
            </span>
          </label>
        ))}
        {loading && Array.from({ length: 5 }, (_, i) => <Skeleton key={i} className={tile} />)}
      </div>
    </fieldset>
  );
};
