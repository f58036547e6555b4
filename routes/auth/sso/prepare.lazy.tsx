import { createLazyFileRoute } from "@tanstack/react-router";
import { SsoPreparePage } from "../../../shell/sso/SsoPreparePage";

const SsoPrepare = () => <SsoPreparePage url={Route.useSearch().url} />;

export const Route = createLazyFileRoute("/auth/sso/prepare")({ component: SsoPrepare });
