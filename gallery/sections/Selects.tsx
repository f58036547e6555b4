/*
 * Shows single and multiple selects, with fixed options, groups, and options loaded by page. Most
 * single selects share one city through common, so a choice in one appears in the others.
 */
import { useState } from "react";
import { MultiSelect } from "../../ui/forms/inputs/select/MultiSelect";
import { Select } from "../../ui/forms/inputs/select/Select";
import type { SelectOption } from "../../ui/forms/inputs/select/options";
import { Specimen } from "../Specimen";

const cities = ["Bordeaux", "Lille", "Lyon", "Marseille", "Nantes", "Nice", "Rennes", "Strasbourg"];
const options = cities.map((city) => ({ value: city, label: city }));
/**
 * Cut by position: the first three cities form "Nord" and the other five "Sud", so reordering
 * cities changes the groups.
 */
const groups = [
  { label: "Nord", options: options.slice(0, 3) },
  { label: "Sud", options: options.slice(3) },
];

const pageSize = 20;
/**
 * Imitates a paged server, with half a second of delay. The number of options already loaded is
 * the offset, so the caller must pass those of the same search.
 */
const loadPage = async (search: string, loaded: readonly unknown[]) => {
  await new Promise((resolve) => setTimeout(resolve, 500));
  const all = Array.from({ length: 90 }, (_, i) => `Salarié ${i + 1}`).filter((name) =>
    name.includes(search),
  );
  // With 90 matches and 80 loaded, the page holds 10, and 80 + 10 < 90 is false, so hasMore ends
  // the loading. Searching "Salarié 9" matches 9 and 90 only. The match is case-sensitive.
  const page = all.slice(loaded.length, loaded.length + pageSize);
  return {
    options: page.map((name) => ({ value: name, label: name })),
    hasMore: loaded.length + page.length < all.length,
  };
};

const Selects = () => {
  const [city, setCity] = useState<SelectOption | null>(options[1]!);
  // Ada is not among the names loadPage produces, so this selection exists independently of the
  // loaded options.
  const [people, setPeople] = useState<SelectOption[]>([{ value: "Ada", label: "Ada Lovelace" }]);
  const [text, setText] = useState("");
  const common = { value: city, onChange: setCity, className: "md:max-w-xs" };
  return (
    <>
      <Specimen title="list">
        <Select {...common} options={options} label="Ville" />
        <Select {...common} options={groups} label="En groupes, effaçable" isClearable />
        <Select {...common} options={options} label="En erreur" error />
        <Select {...common} options={options} label="Désactivé" disabled />
        <Select options={[]} label="Sans choix" placeholder="Choisir" className="md:max-w-xs" />
      </Specimen>
      <Specimen title="search">
        <Select {...common} options={groups} label="Par recherche" isSearchable isClearable />
        <Select
          label="Page par page"
          placeholder="Chercher une personne"
          loadMore={loadPage}
          className="md:max-w-xs"
        />
        <MultiSelect
          label="Plusieurs personnes"
          placeholder="Chercher des personnes"
          loadMore={loadPage}
          value={people}
          onChange={setPeople}
          text={text}
          onTextChange={setText}
          className="md:max-w-sm"
        />
      </Specimen>
    </>
  );
};

export default Selects;
