/*
 * Shows the upload components in the gallery, first in fixed states and then as working fields.
 * The tiles and lists get literal props, so their stored, uploading and failed looks need no
 * upload. The picker keeps its choice in a state of its own, while the form at the end holds files
 * and cover in react-hook-form and prints the watched values as JSON below the fields. The avatar
 * has a state outside that form, so it does not appear in the printed values.
 */
import { useState } from "react";
import { Controller, useForm, useWatch } from "react-hook-form";
import { Avatar } from "../../ui/pictures/Avatar";
import { Text } from "../../ui/text/Text";
import { Base64MultiFilesDropper } from "../../ui/uploads/Base64MultiFilesDropper";
import { FileTile } from "../../ui/uploads/FileTile";
import { FileUploadList } from "../../ui/uploads/FileUploadList";
import { FileUploadListField } from "../../ui/uploads/FileUploadListField";
import { PictureSelect, toPictureOption, type PictureValue } from "../../ui/uploads/PictureSelect";
import { PictureSelectStockField } from "../../ui/uploads/PictureSelectStockField";
import { PictureUpload } from "../../ui/uploads/PictureUpload";
import type { UploadItem } from "../../ui/uploads/useUploadList";
import { DemoAccount } from "../DemoAccount";
import { Specimen } from "../Specimen";

/**
 * One id gives both the option's identity and its logo's address: "lumen" becomes
 * /api/pictures/logos/lumen.svg. Built once when the module loads, so the array stays the same
 * from render to render.
 */
const pictures = ["lumen", "lumen-logistique", "lumen-energies", "comptoir-boreal"].map((id) =>
  toPictureOption({ id, src: `/api/pictures/logos/${id}.svg` }),
);
/**
 * Shared by the three tiles, which spread it first and then add what belongs to their own status.
 */
const file = {
  name: "A rather long name of a proof of residence.pdf",
  mimeType: "application/pdf",
  size: 2_400_000,
  // Does nothing, so the tiles stay in place when their removal is asked for.
  onRemove: () => {},
};
/**
 * In bytes, counted in powers of two: 5 * megabytes is 5,242,880, so the sample file's 2_400_000
 * is about 2.29 of them.
 */
const megabytes = 1024 * 1024;

const Picker = () => {
  // Starts on the second picture, "lumen-logistique". Each choice goes through toPictureOption
  // before it is stored, so the state keeps the shape of the list's entries.
  const [value, setValue] = useState(pictures[1]);
  return (
    <PictureSelect
      aria-label="Cover"
      pictures={pictures}
      value={value}
      onChange={(next) => setValue(toPictureOption(next))}
    />
  );
};

/**
 * The keys are the names that the two Controllers bind to, so a renamed key must be renamed there
 * too.
 */
interface FormValues {
  files: UploadItem[];
  /**
   * Null while no cover is chosen, as at the start.
   */
  cover: PictureValue | null;
}

const FormOfFiles = () => {
  // Both fields start with a defined value. JSON leaves out undefined keys, so this also makes
  // both of them appear in the first printout.
  const form = useForm<FormValues>({ defaultValues: { files: [], cover: null } });
  // Follows the whole form: a change in either field renders this component again and refreshes
  // the JSON.
  const values = useWatch({ control: form.control });
  // Undefined until an upload succeeds; onSuccess then stores the returned file's url, which the
  // Avatar shows.
  const [avatar, setAvatar] = useState<string>();
  return (
    <div className="flex w-full flex-col gap-8">
      <Controller
        name="files"
        control={form.control}
        render={({ field }) => (
          <FileUploadListField
            {...field}
            uploadType="ARTICLE_ATTACHMENT"
            accept="image/png, image/jpeg, application/pdf"
            maxFileCount={5}
            maxSize={5 * megabytes}
            maxSizeErrorLabel="The files must not exceed 5MB."
            maxFileMessage="You cannot add more than 5 attachments."
            info="Accepted formats: PNG, JPEG, PDF."
          >
            Drag & drop or <span className="text-primary-dark underline">browse your computer</span>
          </FileUploadListField>
        )}
      />
      <Controller
        name="cover"
        control={form.control}
        render={({ field }) => (
          <PictureSelectStockField {...field} uploadType="ARTICLE_COVER" aria-label="Cover" />
        )}
      />
      <PictureUpload type="USER_AVATAR" onSuccess={({ file: { url } }) => setAvatar(url)}>
        <Avatar imgUrl={avatar} firstName="Camille" lastName="Rousseau" editable />
      </PictureUpload>
      <output>
        <Text type="note" as="pre" className="break-all whitespace-pre-wrap">
          {JSON.stringify(values, null, 1)}
        </Text>
      </output>
    </div>
  );
};

/**
 * The dropper's onSubmit resolves to true without using the files, so that specimen shows an
 * accepted submission. The form with live uploads is the one wrapped in DemoAccount.
 */
const Uploads = () => (
  <>
    <Specimen title="FileTile: stored, on its way, failed">
      <div className="grid w-full gap-2 md:grid-cols-3">
        <FileTile {...file} status="SUCCESS" onOpen={() => {}} />
        <FileTile {...file} status="UPLOADING" progress={0.6} />
        <FileTile {...file} status="ERROR" error="An error occurred" onRetry={() => {}} />
      </div>
    </Specimen>
    <Specimen title="FileUploadList: disabled, in error">
      <FileUploadList uploadType="PROOF_FILE" disabled>
        Drag & drop
      </FileUploadList>
      <FileUploadList uploadType="PROOF_FILE" status="error">
        Drag & drop
      </FileUploadList>
    </Specimen>
    <Specimen title="PictureSelect">
      <Picker />
    </Specimen>
    <Specimen title="Base64MultiFilesDropper">
      <Base64MultiFilesDropper
        className="w-full"
        accept="image/png, image/jpeg, application/pdf"
        maxFileCount={5}
        maxSize={7 * megabytes}
        onSubmit={async () => true}
      />
    </Specimen>
    <Specimen title="Uploads to the local backend">
      <DemoAccount>
        <FormOfFiles />
      </DemoAccount>
    </Specimen>
  </>
);

export default Uploads;
