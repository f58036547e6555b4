/*
 * Lists every column that can be shown with a toggle each, reading and changing the choice through
 * the users table display context.
 */
import { UserCustomFieldToggleLine } from "./UserCustomFieldToggleLine";
import { useUsersTableDisplay } from "./UsersTableDisplayContext";

export const TableDisplayTab = () => {
  // A column is shown when its key is the map's own; Object.hasOwn keeps inherited names such as
  // "constructor" from counting as shown.
  const { fields, displayMap, toggleShowHideField } = useUsersTableDisplay();
  return (
    <ul>
      {fields.map((field) => (
        <UserCustomFieldToggleLine
          key={field.key}
          label={field.label}
          value={Object.hasOwn(displayMap, field.key)}
          onChange={() => toggleShowHideField(field)}
        />
      ))}
    </ul>
  );
};
