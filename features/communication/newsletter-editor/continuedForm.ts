import type { NewsletterFormValues } from "./newsletterFormSchema";

interface ContinuedForm {
  newsletterId: string;
  saved: NewsletterFormValues;
  read: () => NewsletterFormValues;
}

let left: ContinuedForm | undefined;

/**
 * A new newsletter gets a page of its own when it is first saved. That page goes on with what stands
 * in the form by then, which may be more than was saved.
 */
export const leaveForm = (form: ContinuedForm): void => {
  left = form;
};

export const formLeftFor = (newsletterId: string | undefined): ContinuedForm | undefined =>
  left?.newsletterId === newsletterId ? left : undefined;

export const forgetLeftForm = (): void => {
  left = undefined;
};
