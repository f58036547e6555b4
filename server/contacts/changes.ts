/*
 * Reads, creates, edits, moves and deletes a company's contacts while keeping each position equal
 * to the contact's place in the list. Reading sorts by position; moving and deleting number the
 * whole list anew, while creating takes the length of the list as the next position. Creating and
 * editing share one check of the input, which throws before a row is written.
 */
import { randomUUID } from "node:crypto";
import * as z from "zod/mini";
import type {
  PointOfContactCreateInput,
  PointOfContactUpdateInput,
} from "../../core/graphql/types.generated";
import type { Context } from "../context";
import type { Database } from "../database";
import { ApiError, validationError } from "../errors";
import { checkOwnPicture } from "../files/checkOwnFiles";
import type { PointOfContactRecord } from "./tables";

export const inOrder = (db: Database, companyId: string): PointOfContactRecord[] =>
  db.pointsOfContact
    .where((contact) => contact.companyId === companyId)
    .toSorted((a, b) => a.position - b.position);

/** Positions are places from 0 on, without gaps. */
const renumber = (db: Database, contacts: PointOfContactRecord[]) => {
  for (const [position, { id }] of contacts.entries()) db.pointsOfContact.update(id, { position });
};

const contactById = (db: Database, id: string): PointOfContactRecord => {
  const contact = db.pointsOfContact.get(id);
  if (!contact) throw new ApiError("point-of-contact/not-found");
  return contact;
};

const email = z.email();

/** What an administrator gives of a contact, once it holds. */
const readInput = (context: Context, input: PointOfContactUpdateInput) => {
  // Trimmed first, so that a text of spaces alone counts as empty below.
  const texts = {
    firstName: input.firstName.trim(),
    lastName: input.lastName.trim(),
    jobTitle: input.jobTitle.trim(),
    email: input.email.trim(),
  };
  for (const [name, text] of Object.entries(texts))
    if (!text) throw validationError({ [name]: "isNotEmpty" });
  if (!email.safeParse(texts.email).success) throw validationError({ email: "isEmail" });
  checkOwnPicture(context, input.pictureId);
  // An absent or blank phone becomes null, and so does an absent picture. An update assigns all of
  // these, so leaving one out clears what was stored.
  return { ...texts, phone: input.phone?.trim() || null, pictureId: input.pictureId ?? null };
};

/** A new contact comes last. */
export const createContact = (
  context: Context,
  companyId: string,
  input: PointOfContactCreateInput,
): PointOfContactRecord =>
  context.db.pointsOfContact.insert({
    __typename: "PointOfContact",
    id: randomUUID(),
    companyId,
    position: inOrder(context.db, companyId).length,
    ...readInput(context, input),
  });

/**
 * Position and company stay as they are, since the checked input holds neither.
 */
export const updateContact = (context: Context, id: string, input: PointOfContactUpdateInput) =>
  context.db.pointsOfContact.update(id, readInput(context, input));

/** The others make room, and close the gap it leaves. */
export const moveContact = ({ db }: Context, id: string, position: number) => {
  const contact = contactById(db, id);
  const others = inOrder(db, contact.companyId).filter((one) => one.id !== id);
  // The contact itself is not among the others, so their number is the last place: with four
  // contacts, 0 to 3 are accepted.
  if (position < 0 || position > others.length) throw validationError({ position: "max" });
  // The update changes the stored row in place, so the contact returned below has its new
  // position.
  renumber(db, others.toSpliced(position, 0, contact));
  return contact;
};

export const deleteContact = ({ db }: Context, id: string) => {
  const contact = contactById(db, id);
  db.pointsOfContact.remove(id);
  // Read again after the removal: positions 0, 1, 2 without the middle one become 0, 1.
  renumber(db, inOrder(db, contact.companyId));
  return contact;
};
