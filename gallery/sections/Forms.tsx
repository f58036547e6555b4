/*
 * Runs a complete form with most kinds of input, then a separate panel that shows the frame of a
 * long form. The schema holds the rules and their messages, the form hook joins it to the starting
 * values, and each field finds its value by the name given to its wrapper. A valid submit waits a
 * little, then prints the changed values under the buttons. A second button puts an error on the
 * email without submitting, as a server refusal would.
 */
import * as z from "zod/mini";
import { useState } from "react";
import { Button } from "../../ui/controls/Button";
import { Form } from "../../ui/forms/Form";
import { FormActions } from "../../ui/forms/FormActions";
import { FormField } from "../../ui/forms/FormField";
import { FormPanel } from "../../ui/forms/FormPanel";
import { Checkbox } from "../../ui/forms/inputs/Checkbox";
import { CheckboxGroup } from "../../ui/forms/inputs/CheckboxGroup";
import { ChoiceList } from "../../ui/forms/inputs/ChoiceList";
import { CurrencyInput } from "../../ui/forms/inputs/CurrencyInput";
import { InputDate } from "../../ui/forms/inputs/dates/InputDate";
import { QuantityStepper } from "../../ui/forms/inputs/QuantityStepper";
import { Select } from "../../ui/forms/inputs/select/Select";
import { TextArea } from "../../ui/forms/inputs/TextArea";
import { Toggle } from "../../ui/forms/inputs/Toggle";
import { phoneNumberRule } from "../../ui/forms/phoneNumberRule";
import { SubmitButton } from "../../ui/forms/SubmitButton";
import { TextField } from "../../ui/forms/TextField";
import { useSchemaForm } from "../../ui/forms/useSchemaForm";
import { Text } from "../../ui/text/Text";

const countries = [
  { value: "FR", label: "France" },
  { value: "BE", label: "Belgique" },
  { value: "CH", label: "Suisse" },
  { value: "DE", label: "Allemagne" },
];

/**
 * The amount is counted in cents, as its message shows: 99 is refused and 100 is 1 €. The birth
 * date must be an ISO date such as 1990-12-25, although the message gives the form a person reads.
 * "abcdefg1" is long enough and has a digit but lacks a capital; "Abcdefg1" passes. An optional
 * phone skips its rule only when undefined, so an empty string is still checked. The schema sets
 * no range for places: the limits of 1 and 6 are on the stepper. terms accepts nothing but true,
 * while newsletter takes either answer.
 */
const schema = z.object({
  name: z.string().check(z.minLength(1, "Indiquez votre nom")),
  email: z.email("Cette adresse n’est pas valide"),
  phone: z.optional(z.string().check(phoneNumberRule("Ce numéro n’est pas valide"))),
  password: z.string().check(
    z.minLength(8, "Au moins 8 caractères"),
    z.refine((text) => /[A-Z]/.test(text), "Au moins une majuscule"),
    z.refine((text) => /\d/.test(text), "Au moins un chiffre"),
  ),
  birthDate: z.iso.date("Indiquez une date comme 25/12/1990"),
  country: z.string("Choisissez un pays"),
  amount: z.number("Indiquez un montant").check(z.minimum(100, "Au moins 1 €")),
  places: z.number(),
  delivery: z.enum(["home", "office"], "Choisissez un lieu"),
  interests: z.array(z.string()),
  comment: z.string().check(z.maxLength(120)),
  newsletter: z.boolean(),
  terms: z.literal(true, "Acceptez les conditions pour continuer"),
});

/**
 * The latest birth date that the picker offers, fixed when the module loads.
 */
const today = new Date();
const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** The frame of a long form, whose buttons stay in reach. */
const Panel = () => (
  <FormPanel
    heading="Informations"
    number={1}
    introduction="Ce que vos collègues verront."
    actions={
      <FormActions
        back={{ label: "Annuler", onClick: () => undefined }}
        nextLabel="Étape suivante"
        onNext={() => pause(1200)}
        hasArrows
      />
    }
  >
    <TextField aria-label="Titre" placeholder="Titre" />
  </FormPanel>
);

const Demo = () => {
  // Undefined means that nothing has been sent yet, and the output is left out until then.
  const [sent, setSent] = useState<unknown>();
  // Country, amount, delivery and terms have no starting value. They are undefined until the user
  // acts, which fails their type and brings up the message given with it. The name starts as an
  // empty string, which is a valid string, so it needs the minimum length to be refused.
  const form = useSchemaForm({
    validationSchema: schema,
    defaultValues: {
      name: "",
      email: "",
      phone: "",
      password: "",
      birthDate: "",
      places: 1,
      interests: [],
      comment: "",
      newsletter: true,
    },
  });

  // Only the second argument is kept, so the output shows what differs and not the whole form.
  const send = async (_values: unknown, changed: unknown) => {
    // Keeps the promise pending for 1.2 seconds, long enough to see the form while it is sending.
    await pause(1200);
    setSent(changed);
  };

  // The button that refuses the address calls setError with shouldFocus, which also moves the
  // focus to the email field.
  return (
    <Form form={form} onValid={send} className="flex w-full max-w-xl flex-col gap-5">
      <div className="grid gap-5 md:grid-cols-2">
        <FormField name="name" label="Nom" required>
          <TextField autoComplete="name" />
        </FormField>
        <FormField name="email" label="Adresse e-mail" required>
          <TextField type="email" autoComplete="email" decoratorLeft="MailOutline" />
        </FormField>
        <FormField name="phone" label="Téléphone" note="Pour vous joindre en cas de besoin.">
          <TextField type="tel" autoComplete="tel" />
        </FormField>
        <FormField name="password" label="Mot de passe" required>
          <TextField type="password" autoComplete="new-password" />
        </FormField>
        <FormField name="birthDate" label="Date de naissance" required>
          <InputDate name="birthDate" dayPickerProps={{ maxDate: today }} />
        </FormField>
        <FormField name="country" label="Pays" required>
          <Select options={countries} placeholder="Choisir" />
        </FormField>
        <FormField name="amount" label="Montant" required>
          <CurrencyInput placeholder="0,00" />
        </FormField>
        <FormField name="places" label="Places">
          <QuantityStepper min={1} max={6} />
        </FormField>
      </div>
      <FormField name="delivery" label="Livraison" required>
        <ChoiceList
          items={[
            { value: "home", label: "À la maison", icon: "HomeOutline" },
            { value: "office", label: "Au bureau", icon: "SuitCaseOutline" },
          ]}
        />
      </FormField>
      <FormField name="interests" label="Centres d’intérêt">
        <CheckboxGroup
          items={[
            { value: "cinema", label: "Cinéma" },
            { value: "sport", label: "Sport" },
          ]}
        />
      </FormField>
      <FormField name="comment" label="Commentaire">
        <TextArea charactersLeft placeholder="Écrivez-nous" />
      </FormField>
      <FormField name="newsletter" label="Recevoir les nouveautés">
        <Toggle />
      </FormField>
      <FormField name="terms">
        <Checkbox label="J’accepte les conditions d’utilisation" />
      </FormField>
      <div className="flex gap-3">
        <SubmitButton>Envoyer</SubmitButton>
        <Button
          variant="stroke"
          color="neutral"
          onClick={() =>
            form.setError(
              "email",
              { type: "server", message: "Déjà utilisée" },
              { shouldFocus: true },
            )
          }
        >
          Refuser l’adresse
        </Button>
      </div>
      {sent !== undefined && (
        <Text as="output" type="caption" className="whitespace-pre-wrap overflow-auto">
          {JSON.stringify(sent, null, 2)}
        </Text>
      )}
    </Form>
  );
};

/**
 * The panel stands outside the form, and its text field has no name, so what is typed there never
 * reaches the schema above.
 */
const Forms = () => (
  <>
    <Demo />
    <Panel />
  </>
);

export default Forms;
