import { getRouteApi } from "@tanstack/react-router";
import { MobileAppHeader } from "../../../shell/phone/MobileAppHeader";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { gameAddress } from "./gameAddress";

const route = getRouteApi("/_authenticated-layout/game");

/** The company's game, which an outside service runs. */
export const GamePage = () => {
  const { game, viewer } = route.useLoaderData();
  const address = gameAddress(game.url, viewer.id);
  return (
    <>
      <title>{`${game.name} · Plenvo`}</title>
      <h1 className="sr-only max-md:hidden">{game.name}</h1>
      <MobileAppHeader backToPrev="/home" title={game.name} />
      {address ? (
        <iframe title={game.name} src={address} className="w-full flex-1" />
      ) : (
        <EmptyState className="my-auto" />
      )}
    </>
  );
};
