import { Hono } from "hono";

/** The local backend: everything under /api and /dev. */
export const app = new Hono();
