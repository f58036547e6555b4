/*
 * Asks for a video address in a dialog and inserts the video into the text. The schema checks the
 * address before anything reaches the editor, and the dialog closes after the insertion.
 */
import { isValidYoutubeUrl } from "@tiptap/extension-youtube";
import i18next from "i18next";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import * as z from "zod/mini";
import { FormField } from "../../forms/FormField";
import { TextField } from "../../forms/TextField";
import { goBehindMedia } from "../media/writeBehindMedia";
import { ToolButton } from "./ToolButton";
import { ToolForm } from "./ToolForm";
import { useEditorTool } from "./useEditorTool";

/**
 * A function, so the message is looked up when a check fails and in the language of that moment,
 * not when the module loads.
 */
const text = (key: string) => ({
  error: () => i18next.t(`communication:components.WysiwygVideo.${key}`),
});
/**
 * Narrower than isValidYoutubeUrl: an ordinary watch address is refused here, and both tests must
 * pass.
 */
const beginnings = /^https:\/\/(www\.youtube\.com\/embed|youtu\.be)\//;

/**
 * The order matters: blanks are trimmed first, and abort stops at an empty address so that it
 * isn't reported as invalid too.
 */
const wysiwygVideoSchema = z.object({
  src: z.string(text("required")).check(
    z.trim(),
    z.refine((src) => src !== "", { ...text("required"), abort: true }),
    z.refine((src) => beginnings.test(src) && !!isValidYoutubeUrl(src), text("invalidUrl")),
  ),
});

export const WysiwygVideo = () => {
  const { t } = useTranslation("communication");
  const { editor, state: active } = useEditorTool((current) => current.isActive("youtube"));
  const [opened, setOpened] = useState(false);

  return (
    <>
      <ToolButton
        label={t("components.WysiwygVideo.title")}
        icon="VideoOutline"
        active={active}
        onClick={() => setOpened(true)}
      />
      <ToolForm
        opened={opened}
        onOpenChange={setOpened}
        title={t("components.WysiwygVideo.title")}
        cancel={t("components.WysiwygVideo.cancel")}
        confirm={t("components.WysiwygVideo.confirm")}
        validationSchema={wysiwygVideoSchema}
        defaultValues={{ src: "" }}
        onValid={({ src }) => {
          // Leaves a selected picture or video so that it isn't replaced. This changes the
          // editor's state, so it must come before the chain is created.
          goBehindMedia(editor.view);
          editor.chain().focus().setYoutubeVideo({ src }).run();
          setOpened(false);
        }}
      >
        <FormField name="src" label={t("components.WysiwygVideo.label")}>
          <TextField
            inputMode="url"
            autoComplete="off"
            placeholder={t("components.WysiwygVideo.placeholder")}
          />
        </FormField>
      </ToolForm>
    </>
  );
};
