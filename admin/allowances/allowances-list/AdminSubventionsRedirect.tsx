/*
 * Sends the visitor on to the allowance list, replacing the current history entry so that going
 * back doesn't land here again.
 */
import { Navigate } from "@tanstack/react-router";

export const AdminSubventionsRedirect = () => (
  <Navigate to="/admin/subventions/list" replace ignoreBlocker />
);
