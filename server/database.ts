import { createAllowanceTables } from "./allowances/tables";
import { createCatalogTables } from "./catalog/tables";
import { Collection } from "./collection";
import type { FileRecord, PictureRecord, PictureStockRecord } from "./files/records";
import type {
  NotificationRecord,
  NotificationTargetRecord,
  PushTokenRecord,
} from "./notifications/records";
import type {
  CompanyRecord,
  GameRecord,
  MembershipRecord,
  RoleRecord,
  UserRecord,
} from "./people/records";
import { createShoppingTables } from "./shopping/tables";

/** Every table of the backend. A domain adds its own here and fills them in its seed. */
export const createDatabase = () => ({
  users: new Collection<UserRecord>(),
  companies: new Collection<CompanyRecord>(),
  memberships: new Collection<MembershipRecord>(),
  games: new Collection<GameRecord>(),
  roles: new Collection<RoleRecord>(),
  files: new Collection<FileRecord>(),
  pictures: new Collection<PictureRecord>(),
  pictureStock: new Collection<PictureStockRecord>(),
  notifications: new Collection<NotificationRecord>(),
  notificationTargets: new Collection<NotificationTargetRecord>(),
  pushTokens: new Collection<PushTokenRecord>(),
  ...createCatalogTables(),
  ...createAllowanceTables(),
  ...createShoppingTables(),
});

export type Database = ReturnType<typeof createDatabase>;
