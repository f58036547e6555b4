/** A document that was handed in with a request. */
export interface RequestFile {
  id: string;
  url: string;
  originalName: string | null;
}
