// Makes the code that follows from the GraphQL documents, the schema and the list of icons.
import { execFile } from "node:child_process";
import { createHash } from "node:crypto";
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  writeFileSync,
} from "node:fs";
import { posix } from "node:path";
import { promisify } from "node:util";

const layers = ["core", "ui", "frame", "shell", "features", "admin", "routes"];
const isGenerated = (file) => file.includes(".generated.");

/** Where generated code comes from. */
export const folders = [...layers, "codegen", "codegen.ts", "server/schema.graphql"];
export const isSource = (file) =>
  /\.graphql$|^codegen(\.ts|.*\.[cm]js)$|^ui\/icons\/(icons\.json|drawings\/.*\.svg)$/.test(file);

const filesIn = (places) =>
  places.flatMap((place) =>
    statSync(place).isFile()
      ? place
      : readdirSync(place, { recursive: true }).map((name) =>
          posix.join(place, name.replaceAll("\\", "/")),
        ),
  );

const fingerprint = () => {
  const { API_SCHEMA = "" } = process.env;
  const hash = createHash("sha256").update(`${API_SCHEMA}\0`);
  if (existsSync(API_SCHEMA)) hash.update(readFileSync(API_SCHEMA));
  for (const file of filesIn(folders).filter(isSource).toSorted())
    hash.update(`${file}\0`).update(readFileSync(file));
  return hash.digest("hex");
};

// What the last run was made from, and what it made.
const recordFile = ".vite/generated.json";

/** Whether all generated code is there and made from the sources as they are. */
export const isCurrent = () => {
  if (!existsSync(recordFile)) return false;
  const { from, files } = JSON.parse(readFileSync(recordFile, "utf8"));
  return files.every((file) => existsSync(file)) && from === fingerprint();
};

/** Removes generated code whose document has moved or gone. */
const clean = () => {
  const shared =
    /^core\/graphql\/(types|possibleTypes|namedOperations|scalars|schemaNames|rootIndexText)\./;
  for (const file of filesIn(layers))
    if (file.endsWith(".generated.ts") && !shared.test(file))
      if (!existsSync(file.replace(".generated.ts", ".graphql"))) rmSync(file);
};

const run = (...args) =>
  promisify(execFile)(process.execPath, args).catch(({ stderr, message }) => {
    // The generator repeats a fault for each file it would have written; as a cause, it would again.
    throw new Error([...new Set((stderr || message).split("\n"))].join("\n"));
  });

export const generate = async () => {
  const from = fingerprint();
  clean();
  await Promise.all([
    run("codegen/icons.mjs"),
    run("node_modules/@graphql-codegen/cli/esm/bin.js", "--errors-only"),
  ]);
  mkdirSync(".vite", { recursive: true });
  const files = filesIn(layers).filter(isGenerated);
  writeFileSync(recordFile, JSON.stringify({ from, files }));
};

if (process.argv[1]?.endsWith("generate.mjs")) await generate();
