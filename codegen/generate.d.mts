export const folders: string[];
export const isSource: (file: string) => boolean;
export const isCurrent: () => boolean;
export const generate: () => Promise<void>;
