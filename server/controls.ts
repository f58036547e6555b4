import * as z from "zod/mini";

const failure = z.strictObject({
  operation: z.string().check(z.minLength(1)),
  code: z.optional(z.string()),
  status: z.optional(z.int().check(z.gte(400), z.lte(599))),
  network: z.optional(z.boolean()),
  times: z._default(z.int().check(z.gte(1)), 1),
});

const moment = z.string().check(z.refine((text) => !Number.isNaN(Date.parse(text)), "not a date"));

const maintenance = z.strictObject({
  endsAt: z.optional(moment),
  startsAt: z.optional(moment),
  explanation: z.optional(z.string()),
});

const waitingRoom = z.looseObject({
  status: z.optional(z.string()),
  metrics: z.optional(z.record(z.string(), z.number())),
});

/** What `POST /dev/control` takes: any of these, one or several at a time. */
export const controlRequest = z.strictObject({
  reset: z.optional(z.literal(true)),
  fail: z.optional(failure),
  delay: z.optional(z.strictObject({ operation: z.string(), ms: z.int().check(z.gte(0)) })),
  maintenance: z.optional(z.nullable(maintenance)),
  waitingRoom: z.optional(z.nullable(waitingRoom)),
  now: z.optional(z.nullable(moment)),
  /** Id of an order that the partner or the company takes back. */
  cancelOrder: z.optional(z.string()),
  /** Money, in cents, that arrives on the account of a company's wallet. */
  transfer: z.optional(
    z.strictObject({ iban: z.string(), amount: z.int().check(z.gte(1), z.lte(1e11)) }),
  ),
  /** An administrator's answer to what an employee has handed in. */
  decide: z.optional(
    z.strictObject({ id: z.string(), accept: z.boolean(), reason: z.optional(z.string()) }),
  ),
});

export type Failure = z.infer<typeof failure>;

/** Faults that people and tests ask for. An operation is a GraphQL operation's name or a REST path. */
export class Controls {
  maintenance: z.infer<typeof maintenance> | null = null;
  waitingRoom: z.infer<typeof waitingRoom> | null = null;
  private readonly failures: Failure[] = [];
  private readonly delays = new Map<string, number>();

  addFailure(wanted: Failure): void {
    this.failures.push({ ...wanted });
  }

  setDelay(operation: string, ms: number): void {
    this.delays.set(operation, ms);
  }

  /** Waits as long as asked for, then tells whether this call must fail, and how. */
  async next(operation: string): Promise<Failure | undefined> {
    const failed = this.failures.find(
      (wanted) => wanted.operation === operation && wanted.times > 0,
    );
    if (failed) failed.times -= 1;
    const ms = this.delays.get(operation);
    if (ms) await new Promise((resolve) => setTimeout(resolve, ms));
    return failed;
  }
}
