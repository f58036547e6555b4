/*
 * Configures the code generated from the GraphQL schema and the .graphql documents. Shared types
 * and lookup tables go to core/graphql; each document gets its own file beside it, which takes its
 * base types from there.
 */
import type { CodegenConfig } from "@graphql-codegen/cli";

/**
 * Given to both the shared types and the files beside the documents, so that a scalar has one
 * TypeScript type in both.
 */
const scalars = {
  ID: "string",
  DateTime: "Date",
  Date: "Date",
  JSONObject: "Record<string, unknown>",
  Delta: "{ ops: Record<string, unknown>[] }",
  Currency: "string",
  Latitude: "number",
  Longitude: "number",
};
/**
 * Enums become constant objects: a value FIXED_TERM gets the key FixedTerm, while its content
 * stays as in the schema.
 */
const enumValues = {
  enumType: "const",
  enumsAsConst: true,
  namingConvention: { enumValues: "change-case-all#pascalCase" },
} as const;

/**
 * In the last entry, users.graphql yields users.generated.ts in the same folder. The apollo-hooks
 * plugin belongs there with the other two, since its hooks refer to the documents and types they
 * write.
 */
const config: CodegenConfig = {
  // An API's own schema, as a file or its address, tells more than what the local backend promises.
  schema: process.env.API_SCHEMA || "server/schema.graphql",
  documents: ["{core,ui,frame,shell,features,admin,routes}/**/*.graphql"],
  generates: {
    "core/graphql/types.generated.ts": {
      plugins: ["typescript"],
      config: { scalars, ...enumValues, useTypeImports: true, onlyOperationTypes: true },
    },
    "core/graphql/possibleTypes.generated.ts": {
      plugins: ["fragment-matcher"],
      config: { apolloClientVersion: 3, useExplicitTyping: true },
    },
    "core/graphql/namedOperations.generated.ts": {
      plugins: ["named-operations-object"],
      config: { identifierName: "namedOperations", useConsts: true },
    },
    "core/graphql/scalars.generated.ts": { plugins: ["./codegen/scalar-fields.cjs"] },
    "core/graphql/schemaNames.generated.ts": { plugins: ["./codegen/schema-names.cjs"] },
    "core/graphql/rootIndexText.generated.ts": {
      plugins: ["./codegen/query-text.cjs"],
      config: { operation: "RootIndex" },
    },
    "./": {
      preset: "near-operation-file",
      presetConfig: {
        extension: ".generated.ts",
        baseTypesPath: "core/graphql/types.generated.ts",
      },
      plugins: ["typescript-operations", "typed-document-node", "./codegen/apollo-hooks.cjs"],
      config: {
        scalars,
        useTypeImports: true,
        documentMode: "documentNodeImportFragments",
        nonOptionalTypename: true,
        skipTypeNameForRoot: true,
        avoidOptionals: { field: true, inputValue: false },
      },
    },
  },
};
export default config;
