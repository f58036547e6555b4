/*
 * Explains in the editor which JSON can be written, in three sections: the shape of a group, the
 * shape of an item, and a sample item per status. All of the content comes from the templates
 * module.
 */
import { Accordion } from "../../../ui/controls/Accordion";
import { groupTemplate, itemTemplate, simulatedStatuses } from "./templates";

const Code = ({ children }: { children: string }) => (
  <pre className="mt-2 overflow-x-auto rounded-md bg-neutral-lightest p-3 font-mono text-note">
    {children}
  </pre>
);

/**
 * Built once when the module loads, as nothing in it depends on props or state. The two templates
 * are shown as text, while the sample items are objects and are formatted with two spaces like the
 * editor's own JSON.
 */
const sections = [
  { title: "1. Structure d'une commande", content: <Code>{groupTemplate}</Code> },
  {
    title: "2. Structure d'un article (OrderOfferFragment)",
    content: <Code>{itemTemplate}</Code>,
  },
  {
    title: "3. Explications et cas pratiques",
    content: (
      <dl className="flex flex-col gap-4 pt-2">
        {simulatedStatuses.map(({ status, explanation, example, item }) => (
          <div key={status}>
            <dt className="font-semibold">{status}</dt>
            <dd>
              {explanation} Exemple : <code className="text-caption">{example}</code>
              <Code>{JSON.stringify(item, null, 2)}</Code>
            </dd>
          </div>
        ))}
      </dl>
    ),
  },
];

/**
 * Each title serves as the React key and as the accordion value, so no two sections may share one.
 */
export const DevPlaygroundHelp = () => (
  <Accordion type="multiple">
    {sections.map(({ title, content }) => (
      <Accordion.Item key={title} value={title} className="border-b py-2">
        <Accordion.Header>
          <Accordion.Trigger>{title}</Accordion.Trigger>
        </Accordion.Header>
        <Accordion.Content>{content}</Accordion.Content>
      </Accordion.Item>
    ))}
  </Accordion>
);
