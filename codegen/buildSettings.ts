/** Stands in for core/settings/published.ts where no page publishes settings: those of the build, unchecked. */
export const readPublished = () => import.meta.env;
export const checkPublished = (record: unknown) => record;
