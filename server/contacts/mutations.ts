/*
 * Hands the arguments of the four contact mutations to the functions that do the work, and puts
 * the record each returns under the key that the mutation's answer has for it. The checks lie in
 * those functions, whose errors pass through unchanged.
 */
import type {
  PointOfContactCreateInput,
  PointOfContactSetPositionInput,
  PointOfContactUpdateInput,
} from "../../core/graphql/types.generated";
import type { Resolvers } from "../resolvers";
import { createContact, deleteContact, moveContact, updateContact } from "./changes";

/**
 * Names the contact in all the mutations but the creating one, which names a company instead.
 */
interface ContactId {
  pointOfContactId: string;
}
interface Input<Fields> {
  input: Fields;
}

export const contactMutations: Resolvers = {
  Mutation: {
    pointOfContactCreate: (
      _source,
      { companyId, input }: { companyId: string } & Input<PointOfContactCreateInput>,
      context,
    ) => ({ pointOfContact: createContact(context, companyId, input) }),
    pointOfContactUpdate: (
      _source,
      { pointOfContactId, input }: ContactId & Input<PointOfContactUpdateInput>,
      context,
    ) => ({ pointOfContact: updateContact(context, pointOfContactId, input) }),
    // Passes on the bare position, as moving takes nothing else from the input.
    pointOfContactSetPosition: (
      _source,
      { pointOfContactId, input }: ContactId & Input<PointOfContactSetPositionInput>,
      context,
    ) => ({ pointOfContact: moveContact(context, pointOfContactId, input.position) }),
    pointOfContactDelete: (_source, { pointOfContactId }: ContactId, context) => ({
      pointOfContact: deleteContact(context, pointOfContactId),
    }),
  },
};
