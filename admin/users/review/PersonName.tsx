import { Text } from "../../../ui/text/Text";

export interface PersonNameProps {
  person: { firstName: string; lastName: string } | null | undefined;
}

/** A first and last name, or a dash where nobody is. */
export const PersonName = ({ person }: PersonNameProps) =>
  person ? (
    <>
      {person.firstName} {person.lastName}
    </>
  ) : (
    <Text as="span" className="text-neutral-medium">
      -
    </Text>
  );
