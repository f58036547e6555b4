export interface PhoneLink {
  href: string;
  text: string;
}

const french = /^(?:(?:\+|00)33(?:\(0\))?|0)([1-9])(\d\d)(\d\d)(\d\d)(\d\d)$/;

/** A French number, whose form is known without the numbering plans of all countries. */
export const frenchPhoneLink = (phone: string): PhoneLink | undefined => {
  const parts = french.exec(phone.replace(/[\s.\-/]/g, ""))?.slice(1);
  return parts && { href: `tel:+33${parts.join("")}`, text: `+33 ${parts.join(" ")}` };
};

/** Any number, in its international form; without a country code it is taken as French. */
export const findPhoneLink = async (phone: string): Promise<PhoneLink | undefined> => {
  const { readPhoneNumber } = await import("../../../ui/forms/phoneNumbers");
  const number = readPhoneNumber(phone, "FR");
  if (!number?.isPossible()) return undefined;
  return { href: number.getURI(), text: number.formatInternational() };
};
