import { zodResolver } from "@hookform/resolvers/zod";
import i18next from "i18next";
import { useContext, useState, type ContextType } from "react";
import {
  useForm,
  type DefaultValues,
  type FieldValues,
  type Resolver,
  type UseFormProps,
  type UseFormReset,
  type UseFormReturn,
} from "react-hook-form";
import { useTranslation } from "react-i18next";
import type { ZodMiniType } from "zod/mini";
import { LayerWorkContext } from "../../core/session/unsaved";
import { nameNonNumbers } from "./nameNonNumbers";
import { pressEnd } from "./pressEnd";
import { fieldNames } from "./schemaFacts";

export type SchemaForm<
  Input extends FieldValues,
  Context = unknown,
  Output = Input,
> = UseFormReturn<Input, Context, Output> & {
  validationSchema: ZodMiniType<Output, Input>;
  /** The dialog or drawer that closes with what the form holds. */
  layer: ContextType<typeof LayerWorkContext>;
};

interface SchemaFormOptions<Input extends FieldValues, Context, Output> extends Omit<
  UseFormProps<Input, Context, Output>,
  "defaultValues" | "resetOptions" | "resolver"
> {
  defaultValues?: DefaultValues<Input>;
  /** A schema, or what makes one from the form's `context` for rules that depend on it. */
  validationSchema:
    | ZodMiniType<Output, Input>
    | ((context: Context | undefined) => ZodMiniType<Output, Input>);
}

/** For rules that bring no text of their own. */
const ruleText = ({ input }: { input?: unknown }) =>
  i18next.t(
    input === undefined || input === null || input === ""
      ? "forms:errors.required"
      : "forms:errors.invalid",
  );

// The form object keeps its identity: the library updates its members in place.
const extend = <Form extends object, Members extends object>(form: Form, members: Members) =>
  Object.assign(form, members);

/**
 * By itself the library forgets the fields that are drawn. Nothing would bind them anew, as the
 * compiler keeps what they were given: what is typed next would not count. Afterwards nothing counts
 * as changed, unlike when new `values` arrive.
 */
const keepingFields =
  <Input extends FieldValues>(reset: UseFormReset<Input>): UseFormReset<Input> =>
  (values, options) =>
    reset(values, { keepDirtyValues: false, keepDirty: false, ...options, keepFieldsRef: true });

/** The state of a form that a schema validates: every failing rule counts, once a field was left. */
export const useSchemaForm = <Input extends FieldValues, Context = unknown, Output = Input>({
  validationSchema,
  ...options
}: SchemaFormOptions<Input, Context, Output>): SchemaForm<Input, Context, Output> => {
  // Only loads the texts of the rules: no field waits for them.
  useTranslation("forms", { useSuspense: false });
  const schema =
    typeof validationSchema === "function" ? validationSchema(options.context) : validationSchema;
  const check: Resolver<Input, Context, Output> = zodResolver(schema, { error: ruleText });
  const resolver: typeof check = async (...values) => {
    await pressEnd();
    const result = await check(...values);
    nameNonNumbers(result.errors, values[0]);
    return result;
  };
  const form = useForm<Input, Context, Output>({
    criteriaMode: "all",
    mode: "onTouched",
    ...options,
    // A field that began without a value would count as changed as soon as it is drawn.
    defaultValues: Object.assign(
      Object.fromEntries(fieldNames(schema).map((name) => [name, undefined])),
      options.defaultValues,
    ),
    resolver,
    // New `values` come while the person types: what was typed stays, and is still unsaved.
    resetOptions: { keepDirtyValues: true, keepDirty: true },
  });
  const [reset] = useState(() => keepingFields(form.reset));
  const layer = useContext(LayerWorkContext);
  return extend(form, { validationSchema: schema, reset, layer });
};
