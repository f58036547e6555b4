import { useRef } from "react";

/** What a dialog sends. It is stored when the dialog is confirmed. */
export interface NewsletterToSend {
  /** Stores the newsletter and gives its id. */
  beforeSubmit: () => Promise<string>;
  /** Shows what somebody else has made of it since, and tells whether there is any such thing. */
  showChanged: (newsletterId: string) => Promise<boolean>;
  /** Settles once a new newsletter's own page shows. */
  afterSubmit: ((newsletterId: string) => Promise<void>) | undefined;
}

/** Stores it once while the dialog is open, however often sending is tried. */
export const usePreparedNewsletter = ({ beforeSubmit }: NewsletterToSend) => {
  const stored = useRef<string>(undefined);
  return {
    prepare: async (): Promise<string> => {
      stored.current ??= await beforeSubmit();
      return stored.current;
    },
    forget: () => {
      stored.current = undefined;
    },
  };
};
