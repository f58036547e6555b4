import { useRef } from "react";

/** What a dialog sends: a stored newsletter, or one that is stored when the dialog is confirmed. */
export type NewsletterToSend =
  | { newsletterId: string; beforeSubmit?: never; afterSubmit?: never }
  | {
      newsletterId?: never;
      /** Stores the newsletter and gives its id. */
      beforeSubmit: () => Promise<string>;
      /** Settles once the newsletter's own page shows. */
      afterSubmit: (newsletterId: string) => Promise<void>;
    };

/** Stores it once while the dialog is open, however often sending is tried. */
export const usePreparedNewsletter = ({ newsletterId, beforeSubmit }: NewsletterToSend) => {
  const stored = useRef<string>(undefined);
  return {
    prepare: async (): Promise<string> => {
      stored.current ??= newsletterId ?? (await beforeSubmit());
      return stored.current;
    },
    forget: () => {
      stored.current = undefined;
    },
  };
};
