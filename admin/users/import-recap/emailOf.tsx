/*
 * Shows an address through MailAddress; without one the cell stays empty.
 */
import { MailAddress } from "../../../ui/text/MailAddress";
import type { RecapUser } from "./userImportRecap";

export const emailOf = ({ email }: RecapUser) => email && <MailAddress>{email}</MailAddress>;
