import { useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import type { Language } from "../../core/i18n/languages";
import { Text } from "../../ui/text/Text";

type Label = Record<Language, string>;

interface DemoDesk {
  title: Label;
  outbox: Label;
  password: string;
  accounts: { email: string; label: Label }[];
}

interface DemoAccountsProps {
  onPick: (credentials: { email: string; password: string }) => void;
}

/** The local backend's accounts, for whoever tries the application. Builds leave this out. */
const DemoAccounts = ({ onPick }: DemoAccountsProps) => {
  const { i18n } = useTranslation();
  const language = i18n.language as Language;
  const [desk, setDesk] = useState<DemoDesk>();

  useEffect(() => {
    fetch("/dev/accounts")
      .then((response) => response.json())
      .then(setDesk, () => undefined);
  }, []);

  if (!desk) return null;
  return (
    <div className="rounded-xl border border-dashed border-neutral-light p-4 text-caption">
      <Text type="caption" semibold className="mb-2">
        {desk.title[language]}
      </Text>
      <div className="flex flex-wrap gap-2">
        {desk.accounts.map(({ email, label }) => (
          <button
            key={email}
            type="button"
            onClick={() => onPick({ email, password: desk.password })}
            className="rounded-full bg-neutral-lighter px-3 py-1 hover:bg-neutral-light"
          >
            {label[language]}
          </button>
        ))}
        <a href="/dev/outbox" target="_blank" rel="noreferrer" className="px-1 py-1 underline">
          {desk.outbox[language]}
        </a>
      </div>
    </div>
  );
};

export default DemoAccounts;
