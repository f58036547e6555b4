const proofTypes = ["taxInvoice", "schoolCertificate", "salary", "other"];

/** A kind of paper in the person's language; companies may have kinds of their own. */
export const proofTypeText = (name: string, t: (key: string) => string, prefix: string): string =>
  proofTypes.includes(name) ? t(`${prefix}.${name}`) : name;
