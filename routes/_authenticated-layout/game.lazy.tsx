/*
 * Draws the game page once the route's loader has found a game.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { GamePage } from "../../features/catalog/game-page/GamePage";

export const Route = createLazyFileRoute("/_authenticated-layout/game")({ component: GamePage });
