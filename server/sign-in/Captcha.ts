import Cap from "@cap.js/server";
import { Hono, type Context } from "hono";
import * as z from "zod/mini";
import { readInput } from "./readInput";

const solution = z.object({ token: z.string(), solutions: z.array(z.number()) });

/** Less work than the real server sets, so that a trial on an old machine doesn't wait. */
const effort = { challengeCount: 6, challengeSize: 32, challengeDifficulty: 3 };

/** Makes guessing passwords expensive: the visitor's device solves a puzzle first. */
export class Captcha {
  private made: Cap | undefined;

  constructor(private readonly isRequired: boolean) {}

  // Made on first use: the library listens to the process for as long as it runs.
  private get cap(): Cap {
    return (this.made ??= new Cap({
      noFSState: true,
      state: { challengesList: {}, tokensList: {} },
    }));
  }

  /** What is wrong with a request's token, in the words that the client knows. */
  async objectionTo(c: Context): Promise<string | undefined> {
    const token = c.req.header("x-captcha-token");
    if (!token) return this.isRequired ? "Missing captcha token" : undefined;
    const { success } = await this.cap.validateToken(token);
    return success ? undefined : "Invalid token";
  }

  readonly routes = new Hono()
    .post("/challenge", async (c) => c.json(await this.cap.createChallenge(effort)))
    .post("/redeem", async (c) => {
      const input = await readInput(c, solution);
      return c.json(input ? await this.cap.redeemChallenge(input) : { success: false });
    });
}
