import { cloneElement, Fragment, type ReactElement, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { unguardValues } from "../../core/i18n/literalValues";
import { parseTags, type TaggedText } from "./parseTags";

type Components = Record<string, ReactElement<{ children?: ReactNode }>>;

const plainTags: Components = {
  bold: <strong />,
  strong: <strong />,
  b: <strong />,
  i: <em />,
  br: <br />,
};

const render = (nodes: TaggedText[], components: Components): ReactNode[] =>
  nodes.map((node, i) => {
    if (typeof node === "string") return unguardValues(node);
    const element = components[node.tag] ?? plainTags[node.tag] ?? <Fragment />;
    return node.children.length
      ? cloneElement(element, { key: i }, ...render(node.children, components))
      : cloneElement(element, { key: i });
  });

/**
 * A translated text whose tags become elements: <1>, <link>... by `components`, <bold> by itself.
 * Values are put in as text, whatever they hold.
 */
export const Translation = ({
  i18nKey,
  values,
  count,
  components = {},
}: {
  /** With its namespace: "catalog:filters.title". */
  i18nKey: string;
  values?: Record<string, unknown>;
  count?: number;
  components?: Components;
}) => {
  const [namespace] = i18nKey.includes(":") ? i18nKey.split(":") : [];
  const { t } = useTranslation(namespace);
  const text = t(i18nKey, { ...values, ...(count !== undefined && { count }), postProcess: [] });
  return <>{render(parseTags(text), components)}</>;
};
