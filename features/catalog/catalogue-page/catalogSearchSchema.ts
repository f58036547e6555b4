import * as z from "zod/mini";
import { searchText } from "../../../core/links/searchText";
import { regionCodes } from "../../../core/places/frenchRegions";

const text = z.string();
const absent = z.optional(z.undefined());
/** A wrong value of these is left out, and the rest of the search stands. */
const lenient = <Schema extends z.ZodMiniType>(schema: Schema) =>
  z.catch(z.optional(schema), undefined);

const choices = {
  q: z.optional(z.pipe(searchText, text.check(z.trim()))),
  sort: lenient(z.enum(["relevance", "newest"])),
  cat: lenient(z.array(z.uuid())),
  sub: lenient(z.array(z.uuid())),
  type: lenient(z.array(z.enum(["ticket", "gift_card", "promo_code", "url"]))),
  internaloffer: lenient(text),
  show_map: z.optional(z.boolean()),
};

const point = { lat: z.number(), lng: z.number() };
const region = z.pipe(searchText, text.check(z.refine((code) => regionCodes.includes(code))));

/** What is searched where, as the address of the catalogue holds it. */
const catalogSearchSchema = z.union([
  z.object({
    ...choices,
    ...point,
    radius: lenient(z.number()),
    bounds: absent,
    province: absent,
  }),
  z.object({ ...choices, ...point, radius: absent, bounds: text, province: lenient(searchText) }),
  z.object({
    ...choices,
    lat: z.optional(z.number()),
    lng: z.optional(z.number()),
    radius: absent,
    bounds: absent,
    province: region,
  }),
  z.object({
    ...choices,
    lat: absent,
    lng: absent,
    radius: absent,
    bounds: absent,
    province: absent,
  }),
]);

type Shapes = z.infer<typeof catalogSearchSchema>;
export type CatalogSearch = { [Key in keyof Shapes]?: Shapes[Key] };

/** A search that contradicts itself is dropped whole, and so is every key that isn't the page's. */
export const readCatalogSearch = (search: Record<string, unknown>): CatalogSearch => {
  const result = catalogSearchSchema.safeParse(search);
  return {
    ...Object.fromEntries(Object.keys(search).map((key) => [key, undefined])),
    ...(result.success ? result.data : { show_map: false }),
  };
};
