import type { Entity } from "../collection";

export interface UserRecord extends Entity {
  __typename: "User";
  companyId: string | null;
}

export interface CompanyRecord extends Entity {
  __typename: "Company";
}
