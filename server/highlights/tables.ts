import { Collection } from "../collection";
import type { HighlightRecord } from "./highlights";

export const createHighlightTables = () => ({ highlights: new Collection<HighlightRecord>() });
