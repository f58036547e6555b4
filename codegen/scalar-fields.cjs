// Emits a small table of where dates sit: { Type: { field: "DateTime" | "Date" | NestedInput } }.
// The client reads it instead of carrying the whole schema.
const { getNamedType, isInputObjectType, isObjectType } = require("graphql");

const fieldsOfKinds = (type, kinds) =>
  Object.fromEntries(
    Object.values(type.getFields())
      .map((field) => [field.name, getNamedType(field.type).name])
      .filter(([, name]) => kinds.has(name)),
  );

const table = (types, kinds) =>
  JSON.stringify(
    Object.fromEntries(
      types
        .map((type) => [type.name, fieldsOfKinds(type, kinds)])
        .filter(([, fields]) => Object.keys(fields).length),
    ),
  );

module.exports = {
  plugin(schema) {
    const types = Object.values(schema.getTypeMap()).filter((t) => !t.name.startsWith("__"));
    const inputs = types.filter(isInputObjectType);
    const dates = new Set(["DateTime", "Date"]);
    // An input that holds an input that holds a date counts too, however deep.
    const inputKinds = new Set(dates);
    for (let size = 0; size !== inputKinds.size;) {
      size = inputKinds.size;
      for (const type of inputs)
        if (Object.keys(fieldsOfKinds(type, inputKinds)).length) inputKinds.add(type.name);
    }
    return [
      "type ScalarTable = Readonly<Record<string, Readonly<Record<string, string>>>>;",
      `export const outputScalars: ScalarTable = ${table(types.filter(isObjectType), dates)};`,
      `export const inputScalars: ScalarTable = ${table(inputs, inputKinds)};`,
    ].join("\n");
  },
};
