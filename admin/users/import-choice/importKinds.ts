import type { KitIconName } from "../../../ui/icons/KitIcon";
import type { UserImportKind } from "../import-fields/userImportKind";

interface ImportChoice {
  kind: UserImportKind;
  icon: KitIconName;
  /** In the texts. */
  name: string;
  to: string;
}

const base = "/admin/users/imports";

/** The ways to change many people at once, in the order to show. */
export const importChoices = [
  { kind: "add", icon: "PlusOutline", name: "add", to: `${base}/add` },
  { kind: "upsert", icon: "RefreshOutline", name: "update", to: `${base}/update` },
  { kind: "deactivate", icon: "CrossCircleOutline", name: "deactivate", to: `${base}/deactivate` },
  { kind: "update", icon: "EditSimpleOutline", name: "edit", to: `${base}/edit` },
  { kind: "emails-edit", icon: "MailOutline", name: "mailEdit", to: `${base}/mail-edit` },
] as const satisfies ImportChoice[];
