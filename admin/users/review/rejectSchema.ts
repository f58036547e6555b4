import * as z from "zod/mini";

/** A known reason, or "OTHER" with the administrator's own words. */
export const rejectSchema = <const Type extends string>(
  types: readonly Type[],
  requiredText: string,
) =>
  z.object({ type: z.enum(types, requiredText), content: z.optional(z.string()) }).check(
    z.refine(({ type, content }) => type !== "OTHER" || Boolean(content?.trim()), {
      error: requiredText,
      path: ["content"],
    }),
  );

export interface Rejection<Type extends string = string> {
  type: Type;
  /** Only with "OTHER". */
  content: string | undefined;
}

/** A comment typed for another reason first says nothing of the one chosen in the end. */
export const toRejection = <Type extends string>(values: {
  type: Type;
  content?: string | undefined;
}): Rejection<Type> => ({
  type: values.type,
  content: values.type === "OTHER" ? values.content?.trim() : undefined,
});
