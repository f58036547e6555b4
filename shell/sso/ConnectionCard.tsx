import type { ReactNode } from "react";
import { Loader } from "../../ui/controls/Loader";
import { PageTitle } from "../../ui/text/PageTitle";

interface ConnectionCardProps {
  title: string;
  /** In place of the loader. */
  children?: ReactNode;
}

/** A pause on the way to a provider or back from it. */
export const ConnectionCard = ({ title, children }: ConnectionCardProps) => (
  <main className="m-auto flex w-[calc(100%-2rem)] max-w-md flex-col items-center gap-8 rounded-2xl bg-white p-8 shadow-lg">
    <title>{`${title} · Plenvo`}</title>
    <PageTitle title={title} />
    {children ?? <Loader />}
  </main>
);
