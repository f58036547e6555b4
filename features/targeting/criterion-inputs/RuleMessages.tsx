/*
 * Lists messages in an alert region, whose id lets a field such as those of RangeInputs refer to
 * it. An undefined or empty list renders nothing, so the id exists only along with a message.
 */
import { KitIcon, type KitIconName } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";

interface RuleMessagesProps {
  id?: string;
  /**
   * Each text is also its React key, so the texts in one list must differ.
   */
  messages: readonly string[] | undefined;
  icon?: KitIconName;
}

/** What is wrong with a criterion, read out when it appears. */
export const RuleMessages = ({ id, messages, icon = "InfoCircleOutline" }: RuleMessagesProps) =>
  messages?.length ? (
    <div id={id} role="alert" className="mt-1.5 flex flex-col gap-1">
      {messages.map((message) => (
        <Text key={message} type="caption" className="flex items-start gap-1 text-error">
          <KitIcon name={icon} size={14} className="mt-0.5 shrink-0" />
          <span>{message}</span>
        </Text>
      ))}
    </div>
  ) : null;
