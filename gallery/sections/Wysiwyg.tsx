/*
 * Tries the rich text editor together with its viewer and with the HTML as formatted for a query.
 * One form holds two texts: the edited one, and raw HTML typed into a text area. The first is
 * watched and passed on to the viewer and the formatter. The button copies the second into the
 * first and mounts a new editor on it.
 */
import * as z from "zod/mini";
import { useState } from "react";
import { useWatch } from "react-hook-form";
import { Button } from "../../ui/controls/Button";
import { Form } from "../../ui/forms/Form";
import { FormField } from "../../ui/forms/FormField";
import { TextArea } from "../../ui/forms/inputs/TextArea";
import { useSchemaForm } from "../../ui/forms/useSchemaForm";
import { Toaster } from "../../ui/overlays/Toaster";
import { useFormatHtmlForQuery } from "../../ui/wysiwyg/useFormatHtmlForQuery";
import { WysiwygField } from "../../ui/wysiwyg/WysiwygField";
import { WysiwygViewer } from "../../ui/wysiwyg/WysiwygViewer";
import { Specimen } from "../Specimen";

/**
 * Brings headings, colours, a list, code, alignment and a link together, so one look at the viewer
 * covers them all.
 */
const written = `<h1>A summer of sport</h1><p>From <strong>1 June</strong>, every team has its <span style="color: #4063F1">own hour</span> in the <span style="background-color: #FFE9B1">new gymnasium</span>.</p><h2>How to take part</h2><ol><li><p>Choose an activity</p></li><li><p>Tell your team</p></li></ol><p><code>Ten minutes a day are enough.</code></p><p style="text-align: center">All hours are in the <a href="https://demo.example">timetable</a>.</p>`;

const schema = z.object({ text: z.string(), source: z.string() });

const Wysiwyg = () => {
  // What the editor is mounted with. It changes on load, not while the user types.
  const [initial, setInitial] = useState(written);
  // Serves as the editor's key: a new number makes React drop the old editor and mount one that
  // reads defaultValue afresh.
  const [version, setVersion] = useState(0);
  const { formatHtmlForQuery } = useFormatHtmlForQuery();
  const form = useSchemaForm({
    validationSchema: schema,
    defaultValues: { text: written, source: "" },
  });
  // Follows text alone, so HTML typed into the source area reaches the viewer only through load.
  const text = useWatch({ control: form.control, name: "text" });

  // The three updates belong together: the form's value feeds the viewer, initial feeds the next
  // editor, and version forces the remount even when the same source is loaded twice. An untouched
  // source is "", which empties the text.
  const load = () => {
    const { source } = form.getValues();
    form.setValue("text", source);
    setInitial(source);
    setVersion(version + 1);
  };

  return (
    <Form form={form} className="flex flex-col gap-12">
      <FormField name="text" label="Editor">
        <WysiwygField key={version} defaultValue={initial} />
      </FormField>
      <Specimen title="viewer">
        <WysiwygViewer content={text} className="w-full" />
      </Specimen>
      <Specimen title="sent as">
        <output className="w-full text-caption wrap-anywhere">{formatHtmlForQuery(text)}</output>
      </Specimen>
      <FormField name="source" label="HTML to load">
        <TextArea />
      </FormField>
      <Button onClick={load}>Load</Button>
      <Toaster />
    </Form>
  );
};

export default Wysiwyg;
