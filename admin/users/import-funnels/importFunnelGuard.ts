import { redirect } from "@tanstack/react-router";

interface GuardInput {
  context: { viewer: { company: { features: { blockUpdateCompany: boolean } } | null } };
  location: { pathname: string };
}

/** People are imported only where the company may be changed; nothing lies below the ways to do it. */
export const importFunnelGuard = ({ context, location }: GuardInput) => {
  const isFunnel = /^\/admin\/users\/imports(\/[^/]*)?\/?$/.test(location.pathname);
  if (!isFunnel || context.viewer.company?.features.blockUpdateCompany)
    throw redirect({ to: "/admin/users", replace: true });
};
