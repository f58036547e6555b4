// Emits where dates sit, so that the client needn't carry the whole schema.
const {
  getNamedType,
  isAbstractType,
  isInputObjectType,
  TypeInfo,
  visit,
  visitWithTypeInfo,
} = require("graphql");

const dates = new Set(["DateTime", "Date"]);

/** Each field that the documents ask for, with its scalar on every type that they find it on. */
const selectedFields = (schema, files) => {
  const fields = new Map();
  const info = new TypeInfo(schema);
  const Field = ({ name }) => {
    const parent = info.getParentType();
    const scalar = getNamedType(info.getType()).name;
    const types = fields.get(name.value) ?? {};
    for (const type of isAbstractType(parent) ? schema.getPossibleTypes(parent) : [parent])
      types[type.name] = scalar;
    fields.set(name.value, types);
  };
  for (const { document } of files) visit(document, visitWithTypeInfo(info, { Field }));
  return fields;
};

/**
 * { field: "DateTime" | "Date" }, whatever the API calls the type around it. Only a field that isn't a
 * date everywhere has its types told apart: { field: { Type: "DateTime" | "Date" } }.
 */
const outputTable = (schema, files) => {
  const table = {};
  for (const [field, types] of selectedFields(schema, files)) {
    const dated = Object.entries(types).filter(([, scalar]) => dates.has(scalar));
    const [first, ...others] = new Set(Object.values(types));
    if (dated.length) table[field] = others.length ? Object.fromEntries(dated) : first;
  }
  return table;
};

const fieldsOfKinds = (type, kinds) =>
  Object.fromEntries(
    Object.values(type.getFields())
      .map((field) => [field.name, getNamedType(field.type).name])
      .filter(([, name]) => kinds.has(name)),
  );

/** { Input: { field: "DateTime" | "Date" | NestedInput } } */
const inputTable = (schema) => {
  const inputs = Object.values(schema.getTypeMap()).filter(isInputObjectType);
  // An input that holds an input that holds a date counts too, however deep.
  const kinds = new Set(dates);
  for (let size = 0; size !== kinds.size;) {
    size = kinds.size;
    for (const type of inputs)
      if (Object.keys(fieldsOfKinds(type, kinds)).length) kinds.add(type.name);
  }
  return Object.fromEntries(
    inputs
      .filter(({ name }) => kinds.has(name))
      .map((type) => [type.name, fieldsOfKinds(type, kinds)]),
  );
};

module.exports = {
  plugin(schema, files) {
    const output = JSON.stringify(outputTable(schema, files));
    const input = JSON.stringify(inputTable(schema));
    return [
      "type Names = Readonly<Record<string, string>>;",
      `export const outputScalars: Readonly<Record<string, string | Names>> = ${output};`,
      `export const inputScalars: Readonly<Record<string, Names>> = ${input};`,
    ].join("\n");
  },
};
