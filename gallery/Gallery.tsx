/*
 * Turns each file of the sections folder into a lazily loaded section, named after the file, and
 * shows them all or the one that the address names.
 */
import { lazy, type ComponentType } from "react";
import { Text } from "../ui/text/Text";

const modules = import.meta.glob<{ default: ComponentType }>("./sections/*.tsx");
/**
 * "./sections/Buttons.tsx" becomes "Buttons". Built outside the component, since a lazy type made
 * anew on each render would mount its section afresh.
 */
const sections = Object.entries(modules).map(([path, load]) => ({
  name: path.replace(/^.*\/|\.tsx$/g, ""),
  Section: lazy(load),
}));

/** Every component in its states, a section a file; `?section=` shows one alone. */
export const Gallery = () => {
  const only = new URLSearchParams(window.location.search).get("section");
  return (
    <main className="mx-auto flex max-w-5xl flex-col gap-16 px-4 py-10 md:px-8">
      <Text type="heading-1">Gallery</Text>
      {sections
        .filter(({ name }) => !only || name === only)
        .map(({ name, Section }) => (
          <section key={name} aria-label={name} className="flex flex-col gap-6">
            <Text type="heading-2">{name}</Text>
            <Section />
          </section>
        ))}
    </main>
  );
};
