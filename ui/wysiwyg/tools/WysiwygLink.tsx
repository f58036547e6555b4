/*
 * Adds, changes or removes the link on the selected text through a dialog with one address field.
 * Opening reads the present address into the form; confirming applies the new one and closes the
 * dialog only if the editor accepted it.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import * as z from "zod/mini";
import { withScheme } from "../../../core/links/withScheme";
import { toast } from "../../../core/notices/toasts";
import { FormField } from "../../forms/FormField";
import { TextField } from "../../forms/TextField";
import { ToolButton } from "./ToolButton";
import { ToolForm } from "./ToolForm";
import { useEditorTool } from "./useEditorTool";

/**
 * An empty field is valid, as that is how a link is removed: blanks are trimmed to "", which apply
 * treats as no address.
 */
const wysiwygLinkSchema = z.object({ url: z.optional(z.string().check(z.trim())) });

export const WysiwygLink = () => {
  const { t } = useTranslation("communication");
  const { editor, state: active } = useEditorTool((current) => current.isActive("link"));
  const [opened, setOpened] = useState(false);
  const [url, setUrl] = useState("");

  const open = () => {
    // Without selected text the dialog stays shut, even when the cursor stands in a link.
    if (editor.state.selection.empty) return;
    const { href } = editor.getAttributes("link") as { href?: string };
    setUrl(href ?? "");
    setOpened(true);
  };

  const apply = (values: { url?: string | undefined }) => {
    // Widens the selection to the whole link, so selecting one word of it still changes all of it.
    const chain = editor.chain().extendMarkRange("link");
    const applied = values.url
      ? chain.setLink({ href: withScheme(values.url) }).run()
      : chain.unsetLink().run();
    // The chain reports false when a command refuses, such as setLink for an address it doesn't
    // allow. The dialog then stays open with what was typed.
    if (!applied) {
      toast.error(t("components.WysiwygLink.invalidUrl"));
      return;
    }
    editor.commands.focus();
    setOpened(false);
  };

  return (
    <>
      <ToolButton
        label={t(`components.WysiwygLink.${active ? "edit" : "addLink"}`)}
        icon="LinkOutline"
        active={active}
        onClick={open}
      />
      <ToolForm
        opened={opened}
        onOpenChange={setOpened}
        title={t(`components.WysiwygLink.${active ? "edit" : "addLink"}`)}
        cancel={t("components.WysiwygLink.cancel")}
        confirm={t(`components.WysiwygLink.${active ? "edit" : "add"}`)}
        validationSchema={wysiwygLinkSchema}
        defaultValues={{ url }}
        onValid={apply}
      >
        <FormField name="url" label={t("components.WysiwygLink.label")}>
          <TextField inputMode="url" autoComplete="off" />
        </FormField>
      </ToolForm>
    </>
  );
};
