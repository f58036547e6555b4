// Emits the names of the schema's changes and of its lists, for code that speaks of them by name.
const { getNamedType, isListType, isNonNullType, isObjectType } = require("graphql");

const isList = (type) => isListType(isNonNullType(type) ? type.ofType : type);
const holdsRows = (type) =>
  isObjectType(type) && ["nodes", "edges"].some((name) => name in type.getFields());

const union = (name, members) =>
  `export type ${name} =\n${[...new Set(members)].map((it) => `  | "${it}"`).join("\n")};`;

module.exports = {
  plugin(schema) {
    const fields = Object.values(schema.getTypeMap())
      .filter((type) => isObjectType(type) && !type.name.startsWith("__"))
      .flatMap((type) => Object.values(type.getFields()));
    const lists = fields.filter(({ type }) => isList(type) || holdsRows(getNamedType(type)));
    return [
      union("ChangeName", Object.keys(schema.getMutationType().getFields())),
      union(
        "ListName",
        lists.map(({ name }) => name),
      ),
    ].join("\n");
  },
};
