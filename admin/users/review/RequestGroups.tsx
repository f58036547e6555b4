import type { ReactNode } from "react";
import { CountBadge } from "../../../ui/controls/CountBadge";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { Text } from "../../../ui/text/Text";

interface RequestGroupsProps<Request> {
  requests: readonly Request[];
  texts: { pending: string; processed: string; emptyTitle: string; emptyMessage: string };
  children: (request: Request) => ReactNode;
}

/** What an employee has handed in: first what waits for a decision, then the rest. */
export const RequestGroups = <Request extends { id: string; status: string }>({
  requests,
  texts,
  children,
}: RequestGroupsProps<Request>) => {
  const isPending = ({ status }: Request) => status === "PENDING";
  const pending = requests.filter(isPending);
  const groups = [
    { title: texts.pending, list: pending, count: pending.length },
    {
      title: texts.processed,
      list: requests.filter((request) => !isPending(request)),
      count: 0,
    },
  ];
  if (!requests.length)
    return <EmptyState title={texts.emptyTitle} message={texts.emptyMessage} className="py-12" />;
  return groups.map(
    ({ title, list, count }) =>
      list.length > 0 && (
        <section key={title} className="flex max-w-4xl flex-col gap-4">
          <div className="flex items-center gap-2">
            <Text type="heading-3" as="h3">
              {title}
            </Text>
            <CountBadge count={count} title={title} />
          </div>
          {list.map(children)}
        </section>
      ),
  );
};
