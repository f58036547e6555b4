/*
 * Shows the form controls in their various states, grouped into specimens with French sample text.
 * Inputs holds the controlled values in local state and hands them down with their setters, so a
 * change in one control redraws the others that read the same value. Fields given a defaultValue
 * are not tracked here: what is typed into them never reaches this component. The tree for
 * TreeSelector is built once, when the module loads, and so keeps the same identity from one
 * render to the next.
 */
import { useState } from "react";
import { Checkbox } from "../../ui/forms/inputs/Checkbox";
import { DescribedToggle } from "../../ui/forms/inputs/DescribedToggle";
import { InputGroup } from "../../ui/forms/inputs/InputGroup";
import { NativeSelect } from "../../ui/forms/inputs/NativeSelect";
import { NumberInput } from "../../ui/forms/inputs/NumberInput";
import { OneTimeCodeField } from "../../ui/forms/inputs/OneTimeCodeField";
import { QuantityStepper } from "../../ui/forms/inputs/QuantityStepper";
import { RadioInput } from "../../ui/forms/inputs/RadioInput";
import { RangeSlider } from "../../ui/forms/inputs/RangeSlider";
import { SearchInput } from "../../ui/forms/inputs/SearchInput";
import { TextArea } from "../../ui/forms/inputs/TextArea";
import { Toggle } from "../../ui/forms/inputs/Toggle";
import { TreeSelector } from "../../ui/forms/inputs/TreeSelector";
import { TextField } from "../../ui/forms/TextField";
import { TextInput } from "../../ui/forms/TextInput";
import { Text } from "../../ui/text/Text";
import { Specimen } from "../Specimen";

/**
 * Spreads a leaf and adds children to it, so a branch has the same key, value and label as a leaf
 * would. The children are typed as plain leaves, yet a branch is accepted too, because an object
 * with an extra property still fits that type; this is how levels can be nested. The body calls
 * leaf, which is declared below, and that works only because node is not called before leaf has
 * its value.
 */
const node = (name: string, ...children: ReturnType<typeof leaf>[]) => ({
  ...leaf(name),
  children,
});
/**
 * One name serves as key, value and label, so two entries with the same name could not be told
 * apart by key or value.
 */
const leaf = (name: string) => ({ key: name, value: name, label: name });

/**
 * Gives three levels: Groupe holds Filiale Nord and Filiale Sud, and Filiale Nord holds Lille. It
 * has to stay below both helpers, since calling node any earlier would read leaf before it is
 * initialised and throw.
 */
const tree = node("Groupe", node("Filiale Nord", leaf("Lille")), leaf("Filiale Sud"));

/**
 * Controls without an onChange or a setter here show one fixed state, such as the "indeterminate"
 * checkbox. The field limited to 16 characters starts with 18 ("Dix-huit" is 8, the space 1,
 * "caractère" 9), so it opens already past its limit.
 */
const Inputs = () => {
  // Shared by the first checkbox, the three sized toggles and DescribedToggle, so switching one
  // switches them together. The checkbox and DescribedToggle hand over the next value themselves,
  // while the sized toggles compute it as !on.
  const [on, setOn] = useState(true);
  // The type admits null beside numbers, so a handler can report that there is no amount without
  // using 0 for it.
  const [amount, setAmount] = useState<number | null>(12);
  const [places, setPlaces] = useState(2);
  // A pair rather than a single number, in the same order as the two thumb labels: 20 for the
  // minimum and 60 for the maximum. The second slider takes a plain number instead.
  const [range, setRange] = useState<readonly [number, number]>([20, 60]);
  const [radius, setRadius] = useState(10);
  // Must hold values that occur in the tree; "Lille" is the value leaf gave to the deepest entry.
  const [chosen, setChosen] = useState<readonly string[]>(["Lille"]);
  // Compared with the lower-case names of the radio buttons, so exactly one of the two is checked
  // at a time. "Lyon" with a capital would check neither.
  const [city, setCity] = useState("lyon");
  // Both search fields write here, so the output shows whichever of them reported last.
  const [search, setSearch] = useState("");

  return (
    <>
      <Specimen title="text fields">
        <div className="grid w-full gap-3 md:grid-cols-2">
          <TextField aria-label="default" placeholder="Placeholder" />
          <TextField aria-label="icon" decoratorLeft="MailOutline" defaultValue="Avec une icône" />
          <TextField aria-label="error" status="error" defaultValue="En erreur" />
          <TextField aria-label="warning" status="warning" defaultValue="À vérifier" />
          <TextField aria-label="disabled" disabled defaultValue="Désactivé" />
          <TextField aria-label="password" type="password" defaultValue="secret" />
          <TextField aria-label="limit" characterLimit={16} defaultValue="Dix-huit caractère" />
          <OneTimeCodeField aria-label="code" defaultValue="482913" />
        </div>
      </Specimen>
      <Specimen title="plain text inputs">
        <div className="grid w-full gap-3 md:grid-cols-2">
          <InputGroup label="Prénom" appendToLabel={<Text type="note">facultatif</Text>} />
          <InputGroup label="Prix" icon="euro" defaultValue="12" />
          <TextInput aria-label="locked" type="password" lock defaultValue="secret" />
          <TextInput aria-label="iridescent" iridescent noBorder placeholder="Sur fond gris" />
          <NumberInput
            aria-label="number"
            value={amount}
            onChange={setAmount}
            currency="EUR"
            isFloat
          />
          <NumberInput aria-label="no controls" noControls placeholder="12" status="error" />
          <NativeSelect
            aria-label="native select"
            options={[
              { value: "a", label: "Premier" },
              { value: "b", label: "Second" },
            ]}
          />
          <TextArea aria-label="text area" placeholder="Plusieurs lignes" rows={3} />
        </div>
      </Specimen>
      <Specimen title="search">
        <SearchInput placeholder="Rechercher" onSearch={setSearch} />
        <SearchInput placeholder="Avec une ombre" shadow onSearch={setSearch} />
        <Text as="output">{search}</Text>
      </Specimen>
      <Specimen title="checkboxes and radio buttons">
        <Checkbox label="Coché" checked={on} onCheckedChange={setOn} />
        <Checkbox label="En partie" checked="indeterminate" />
        <Checkbox label="Désactivé" checked disabled />
        {["lyon", "lille"].map((name) => (
          <RadioInput
            key={name}
            name="city"
            label={name}
            checked={city === name}
            onChange={() => setCity(name)}
          />
        ))}
      </Specimen>
      <Specimen title="toggles">
        {(["small", "medium", "large"] as const).map((size) => (
          <Toggle
            key={size}
            size={size}
            aria-label={size}
            checked={on}
            onClick={() => setOn(!on)}
          />
        ))}
        <Toggle aria-label="off" checked={false} />
        <Toggle aria-label="disabled" checked disabled />
        <DescribedToggle
          value={on}
          onChange={setOn}
          label="Rappels"
          description="Un message la veille de chaque évènement."
        />
      </Specimen>
      <Specimen title="quantity and sliders">
        <QuantityStepper
          aria-label="Places"
          value={places}
          onChange={setPlaces}
          min={1}
          max={4}
          incrementTooltip="4 places au plus"
        />
        <div className="w-72 max-w-full">
          <RangeSlider
            value={range}
            onChange={setRange}
            thumbLabels={["Prix minimum", "Prix maximum"]}
            format={(euros) => `${euros} €`}
            showValue
          />
          <RangeSlider
            value={radius}
            onChange={setRadius}
            aria-label="Rayon"
            format={(distance) => `${distance} km`}
            showValue
          />
        </div>
      </Specimen>
      <Specimen title="tree">
        <TreeSelector
          tree={tree}
          value={chosen}
          onChange={setChosen}
          aria-label="Filiales"
          addAllLabel="Tout ajouter"
          removeAllLabel="Tout retirer"
          className="max-w-md"
        />
      </Specimen>
    </>
  );
};

export default Inputs;
