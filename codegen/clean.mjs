// Removes generated code whose document has moved or gone.
import { existsSync, readdirSync, rmSync } from "node:fs";
import { join } from "node:path";

for (const layer of ["core", "ui", "shell", "features", "admin"])
  for (const name of readdirSync(layer, { recursive: true })) {
    const file = join(layer, name);
    // Any file that isn't generated keeps its name here, so it equals document and is spared
    // below.
    const document = file.replace(".generated.ts", ".graphql");
    const isShared =
      /^core\/graphql\/(types|possibleTypes|namedOperations|scalars|rootIndexText)\./.test(file);
    // Shared files have no document of their own and would otherwise be removed.
    if (file !== document && !isShared && !existsSync(document)) rmSync(file);
  }
