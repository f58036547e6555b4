import { Collection, type Entity } from "../collection";

/** Someone of a company whom its employees can call or write to. */
export interface PointOfContactRecord extends Entity {
  __typename: "PointOfContact";
  companyId: string;
  firstName: string;
  lastName: string;
  jobTitle: string | null;
  email: string;
  phone: string | null;
  pictureId: string | null;
  /** Its place in the company's order, from 0. */
  position: number;
}

export const createContactsTables = () => ({
  pointsOfContact: new Collection<PointOfContactRecord>(),
});
