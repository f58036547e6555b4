/*
 * Lists the messages in an alert with one icon, and draws nothing when there are none. The index
 * serves as key, so it must be unique among the errors.
 */
import { KitIcon } from "../../../ui/icons/KitIcon";

export const FileErrorList = ({ errors }: { errors: { index: number; message: string }[] }) =>
  errors.length > 0 && (
    <div role="alert" className="flex gap-2 text-caption text-error">
      <KitIcon name="WarningTriangleOutline" className="mt-0.5 shrink-0" />
      <ul className="max-h-40 min-w-0 grow overflow-y-auto wrap-break-word">
        {errors.map(({ index, message }) => (
          <li key={index}>{message}</li>
        ))}
      </ul>
    </div>
  );
