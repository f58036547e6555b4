/*
 * Embeds the game from the route's loader data in a frame that fills the page.
 */
import { getRouteApi } from "@tanstack/react-router";
import { FramePage } from "../../../frame/layout/FramePage";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { gameAddress } from "./gameAddress";

const route = getRouteApi("/_authenticated-layout/game");

/** The company's game, which an outside service runs. */
export const GamePage = () => {
  const { game, viewer } = route.useLoaderData();
  // This is undefined unless the game's url is an http or https address, and then the empty state
  // takes the frame's place.
  const address = gameAddress(game.url, viewer.id);
  return (
    <FramePage title={game.name}>
      {address ? (
        <iframe title={game.name} src={address} className="w-full flex-1" />
      ) : (
        <EmptyState className="my-auto" />
      )}
    </FramePage>
  );
};
