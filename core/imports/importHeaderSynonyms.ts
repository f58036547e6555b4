/** Titles that payroll and HR files use, by the field that they stand for. Of equals the first wins. */
const titles: [field: string, keys: string][] = [
  [
    "firstName",
    `first-name given-name user-first-name user-given-name first_name firstname given_name forename
    user_first_name user_firstname user_given_name user_forename prenom prenom_utilisateur`,
  ],
  [
    "lastName",
    `nom nom_de nom_de_famille nom_de_naissance nom_utilisateur nom_de_utilisateur
    nom_de_famille_utilisateur nom_de_naissance_utilisateur last-name user-last-name last_name lastname
    user_last_name user_lastname user_family_name family_name surname user_surname user-surname`,
  ],
  [
    "email",
    `login-mail login-email login-e-mail login_email login_e-mail login e-mail e-mail_professionnel
    email_professionnel professional_e-mail professional_email e-mail_address user-e-mail
    user-e-mail_address email email_address mail electronic_mail user_email user_email_address user_mail
    user_electronic_mail adresse_e-mail adresse_e-mail_utilisateur courriel adresse_email
    courriel_utilisateur adresse_email_utilisateur`,
  ],
  [
    "contactEmail",
    `user_contact_email contact_email email_contact email_contact_utilisateur e-mail_personnel
    email_personnel personal_e-mail personal_email`,
  ],
  ["lastName", "lname"],
  ["firstName", "fname"],
  ["lastName", "user_lname"],
  ["firstName", "user_fname"],
  ["lastName", "user-lname"],
  ["firstName", "user-fname"],
  ["companyMembership_role", "role type_d_acces"],
  ["birthdate", "date_de_naissance"],
  ["nationality", "nationalite"],
  ["phone", "telephone"],
  ["billingAddress_address1", "adresse_de_facturation"],
  ["billingAddress_zip", "code_postal_de_facturation"],
  ["billingAddress_city", "ville_de_facturation"],
  ["billingAddress_country", "pays_de_facturation"],
  ["shippingAddress_address1", "adresse_de_livraison"],
  ["shippingAddress_zip", "code_postal_de_livraison"],
  ["shippingAddress_city", "ville_de_livraison"],
  ["shippingAddress_country", "pays_de_livraison"],
  ["companyMembership_joinedAt", "date_d_arrivee"],
  ["companyMembership_leftAt", "date_de_depart"],
  ["companyMembership_worksite", "localisation"],
  ["companyMembership_jobTitle", "poste"],
  ["companyMembership_contract", "contrat"],
];

const byKey = (list: [field: string, keys: string][]): ReadonlyMap<string, string> =>
  new Map(list.flatMap(([field, keys]) => keys.split(/\s+/).map((key) => [key, field] as const)));

export const importHeaderSynonyms = byKey(titles);

/** What the screens call the fields. Too short or too common for a title that is only alike. */
export const importFieldLabels = byKey([
  ["contactEmail", "secondary_email e-mail_secondaire"],
  ["birthdate", "date_of_birth"],
  ["nationality", "nationality"],
  ["phone", "phone"],
  ["billingAddress_address1", "billing_address"],
  ["billingAddress_zip", "billing_zip_code"],
  ["billingAddress_city", "billing_city"],
  ["billingAddress_country", "billing_country"],
  ["shippingAddress_address1", "shipping_address"],
  ["shippingAddress_zip", "shipping_zip_code"],
  ["shippingAddress_city", "shipping_city"],
  ["shippingAddress_country", "shipping_country"],
  ["companyMembership_role", "access_type"],
  ["companyMembership_joinedAt", "joining_date"],
  ["companyMembership_leftAt", "leaving_date"],
  ["companyMembership_worksite", "worksite site lieu_de_travail"],
  ["companyMembership_jobTitle", "job_title"],
  ["companyMembership_contract", "contract"],
]);
